namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandAddTestString : GAICommand
{
    public override int EntityType => 1369;

    public int StringId { get; set; }
    public string Text { get; set; }
}
