namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandArmySet : GAICommand
{
    public override int EntityType => 1100;

    public sbyte Base { get; set; }
    public int Interval { get; set; }
    public GAIUnitSet[] Units { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandArmySet copy = (GAICommandArmySet)base.cloneMe();
        copy.Units = GAICopy.of(Units);
        return copy;
    }

    public override sbyte checkBase() => Base;
}
