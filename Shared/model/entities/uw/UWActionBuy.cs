/*
 * Buys an article when a window button is pressed.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionBuy : UWAction
{
    public override int EntityType => EntityTypes.UW_ACTION_BUY;

    public Goods Goods { get; set; }

    /// <summary>
    /// The copy is a new action but shares the same Goods object.
    /// </summary>
    public override UWAction cloneMe() => new UWActionBuy { Goods = Goods };
}
