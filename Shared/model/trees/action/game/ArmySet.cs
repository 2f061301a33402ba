using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class ArmySet : GAIActionNode
{
    public override int EntityType => 1559;

    public sbyte Base { get; set; }
    public int Interval { get; set; }
    public GAIUnitSet[] Units { get; set; }

    public override GAICommand createGAICommand(BlackBoard board) => new GAICommandArmySet
    {
        Interval = Interval,
        Base = Base,
        Units = GAICopy.of(Units),
    };
}
