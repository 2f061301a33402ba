namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkup : GAICommand
{
    public override int EntityType => 1137;
    public override bool Markup => true;

    public int Id { get; set; }
    public sbyte Multiple { get; set; }
}
