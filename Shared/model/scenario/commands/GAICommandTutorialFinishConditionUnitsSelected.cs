/*
 * Adds nothing to GAICommand but its type number, 1365.
 */
namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionUnitsSelected : GAICommand
{
    public override int EntityType => 1365;
}
