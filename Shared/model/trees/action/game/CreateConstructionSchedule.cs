using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class CreateConstructionSchedule : GAIActionNode
{
    public override int EntityType => 1556;

    public sbyte AutoPlace { get; set; }
    public sbyte Base { get; set; }
    public int Interval { get; set; }
    public sbyte State { get; set; }
    public sbyte Tick { get; set; }

    public override GAICommand createGAICommand(BlackBoard board) => new GAICommandConstructionSchedule
    {
        Base = Base,
        Interval = Interval,
        State = State,
        Tick = Tick,
        AutoPlace = AutoPlace,
    };
}
