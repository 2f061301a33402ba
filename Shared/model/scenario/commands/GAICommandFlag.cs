namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandFlag : GAICommand
{
    public override int EntityType => 1122;

    public int Attack { get; set; }
    public int Bonus { get; set; }
    public int BonusRadius { get; set; }
    public int CaptureRadius { get; set; }
    public int CaptureTime { get; set; }
    public int Constr { get; set; }
    public int Cp { get; set; }
    public int Hint { get; set; }
    public int ModelId { get; set; }
    public int NameId { get; set; }
    public sbyte Sight { get; set; }
    public sbyte Taken { get; set; }
    public int Title { get; set; }
    public int Train { get; set; }
    public int X { get; set; }
    public int Xp { get; set; }
    public int Y { get; set; }
}
