namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkWidget : GAICommand
{
    public override int EntityType => 1139;

    public sbyte Type { get; set; }
    public string WidgetName { get; set; }
}
