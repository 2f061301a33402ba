/*
 * Describes one possible prize: the crate type it belongs to, its category, its probability and
 * what it gives. The constants number the crate types and categories and set the bonus amounts. A
 * prize may carry currency in the three give amounts and an entity in GiveItem; nothing here makes
 * these exclude each other.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>A prize of a crate.</summary>
public partial class LotteryItem : Entity
{
    public const int TYPE_LOTTERY_OLD = 0;
    public const int TYPE_BOX_BLUE = 1;
    public const int TYPE_BOX_RED = 2;
    public const int TYPE_BOX_GOLD = 3;
    public const int TYPE_BOX_EPIC = 4;
    public const int TYPE_BOX_BLUE_PVE = 5;
    public const int TYPE_BOX_RED_PVE = 6;
    /// <summary>
    /// Crate types from 10 up are separate from the older box types, so a blue box is 1 and a blue
    /// crate 11.
    /// </summary>
    public const int TYPE_CRATE_GREEN = 10;
    public const int TYPE_CRATE_BLUE = 11;
    public const int TYPE_CRATE_RED = 12;
    public const int TYPE_CRATE_GOLD = 13;
    public const int TYPE_CRATE_EPIC = 14;
    public const int TYPE_CRATE_EVENT_SMALL = 21;
    public const int TYPE_CRATE_EVENT_MEDIUM = 22;
    public const int TYPE_CRATE_EVENT_BIG = 23;
    public const int TYPE_CRATE_EVENT_EPIC = 24;
    public const int TYPE_CRATE_BONUS_BLUE = 31;
    public const int TYPE_CRATE_BONUS_RED = 32;
    public const int TYPE_CRATE_BONUS_GOLD = 33;
    public const int TYPE_CRATE_BLUE_ADVANCED = 41;
    public const int TYPE_CRATE_RED_ADVANCED = 42;
    public const int TYPE_CRATE_GOLD_ADVANCED = 43;
    /// <summary>
    /// The distance from a plain crate type to its advanced one: blue 11 + 30 = 41, red 12 + 30 =
    /// 42, gold 13 + 30 = 43. Green and epic have no advanced constant.
    /// </summary>
    public const int TYPE_CRATE_ADVANCED_ADD = 30;
    /// <summary>
    /// Comes to 30 * 100 = 3000 and follows the type distance if that changes.
    /// </summary>
    public const int ID_CRATE_ADVANCED_ADD = TYPE_CRATE_ADVANCED_ADD * 100;
    public const int CATEGORY_TINY = 1;
    public const int CATEGORY_SMALL = 2;
    public const int CATEGORY_AVERAGE = 3;
    public const int CATEGORY_PASSABLE = 4;
    public const int CATEGORY_GOOD = 5;
    public const int CATEGORY_EXCELLENT = 6;
    public const int CATEGORY_GREAT = 7;
    public const int LOTTERY_BONUS_BLUE = 1000;
    public const int LOTTERY_BONUS_RED = 2500;
    public const int LOTTERY_BONUS_GOLD = 5000;

    public override int EntityType => EntityTypes.LOTTERY_ITEM;

    public int Type { get; set; }
    public int Category { get; set; }
    public int Order { get; set; }
    public int Prob { get; set; }
    public int GiveG { get; set; }
    public int GiveC { get; set; }
    public int GiveT { get; set; }
    public Entity GiveItem { get; set; }
    public int Amount { get; set; }
    public string Icon { get; set; }
    public int Profit { get; set; }
    public int OrderInfo { get; set; }
    public int ProbInfo { get; set; }
}
