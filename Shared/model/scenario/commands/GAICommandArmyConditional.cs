namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandArmyConditional : GAICommand
{
    public override int EntityType => 1172;

    public sbyte Amount { get; set; }
    public sbyte Base { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }
    public GAIUnitSet[] Units { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandArmyConditional copy = (GAICommandArmyConditional)base.cloneMe();
        copy.Units = GAICopy.of(Units);
        return copy;
    }
}
