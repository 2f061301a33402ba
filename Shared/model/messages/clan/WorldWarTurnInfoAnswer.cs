using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarTurnInfoAnswer : ConfirmationMessage
{
    public override int Type => 2301;

    public Fraction Owner { get; set; }
    public WorldWarTurn Previous { get; set; }
    public int ScoreConfederation { get; set; }
    public int ScoreResistance { get; set; }
    public WorldWarTurn Turn { get; set; }
}
