namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandQuest : GAICommand
{
    public override int EntityType => 1148;

    public int Amount { get; set; }
    public int Gofail { get; set; }
    public int Gomarkup { get; set; }
    public int Goon { get; set; }
    public int Id { get; set; }
    public int Mission { get; set; }
    public sbyte Obligatory { get; set; }
    public sbyte Repeatable { get; set; }
    public int Timer { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
