using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarTurnInfoConfirmation : Message
{
    public override int Type => 2300;

    public WorldWarTurn Turn { get; set; }
}
