/*
 * Holds the name of a widget for script entity type 1117.
 */
namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandDarkenWidget : GAICommand
{
    public override int EntityType => 1117;

    public string WidgetName { get; set; }
}
