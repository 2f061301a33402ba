namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandDomination : GAICommand
{
    public override int EntityType => 1120;

    public sbyte Domination { get; set; }
    public int Gomarkup { get; set; }
}
