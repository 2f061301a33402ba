using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle.aicomm;

public partial class AICommSquad : AIComm
{
    public override int Type => 5504;

    public sbyte Area { get; set; }
    public GAIUnitSet[] Units { get; set; }
}
