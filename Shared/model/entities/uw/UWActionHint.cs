/*
 * Describes a hint action; cloneMe passes the immutable Hint string to the copy.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionHint : UWAction
{
    public override int EntityType => EntityTypes.UW_ACTION_HINT;

    public string Hint { get; set; }

    public override UWAction cloneMe() => new UWActionHint { Hint = Hint };
}
