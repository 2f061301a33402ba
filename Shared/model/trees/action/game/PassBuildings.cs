using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class PassBuildings : GAIActionNode
{
    public override int EntityType => 1570;

    public sbyte BaseFrom { get; set; }
    public sbyte BaseTo { get; set; }
    public sbyte Picked { get; set; }
    public int SideTo { get; set; }

    public override GAICommand createGAICommand(BlackBoard board) => new GAICommandPassBuildings
    {
        BaseFrom = BaseFrom,
        SideTo = SideTo >= 1 ? SideTo : board.Side.Id,
        BaseTo = BaseTo,
        Picked = Picked,
    };
}
