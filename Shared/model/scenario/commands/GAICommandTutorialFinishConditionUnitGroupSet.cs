/*
 * Holds a unit group's index, 1 unless the script sets another.
 */
namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialFinishConditionUnitGroupSet : GAICommand
{
    public override int EntityType => 1362;

    public int GroupIndex { get; set; } = 1;
}
