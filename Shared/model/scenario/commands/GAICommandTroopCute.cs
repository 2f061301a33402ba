namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTroopCute : GAICommand
{
    public override int EntityType => 1157;

    public sbyte Base { get; set; }
    public sbyte Caravan { get; set; }
    public int Dx { get; set; }
    public int Dy { get; set; }
    public int H { get; set; }
    public short Innerdelay { get; set; }
    public short Orient { get; set; }
    public GAIUnitSet[] Units { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandTroopCute copy = (GAICommandTroopCute)base.cloneMe();
        copy.Units = GAICopy.of(Units);
        return copy;
    }

    public override sbyte checkBase() => Base;
}
