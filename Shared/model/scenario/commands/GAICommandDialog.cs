namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandDialog : GAICommand
{
    public override int EntityType => 1119;

    public sbyte Color { get; set; }
    public sbyte Face { get; set; }
    public int Flags { get; set; }
    public int HeaderId { get; set; }
    public sbyte Icon { get; set; }
    public int StringId { get; set; }
    public sbyte Type { get; set; }
}
