namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTroopDrop : GAICommand
{
    public override int EntityType => 1158;

    public sbyte Base { get; set; }
    public GAIUnitSet[] Units { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandTroopDrop copy = (GAICommandTroopDrop)base.cloneMe();
        copy.Units = GAICopy.of(Units);
        return copy;
    }

    public override sbyte checkBase() => Base;
}
