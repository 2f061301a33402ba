namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkupEnd : GAICommand
{
    public override int EntityType => 1138;
    public override bool Markupend => true;

    public int DelayBack { get; set; }
    public bool Frozen { get; set; }
    public int GoBack { get; set; }
    public int Id { get; set; }
}
