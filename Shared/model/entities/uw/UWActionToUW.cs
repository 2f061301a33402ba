/*
 * Describes an action that leads to another universal window, chosen by wId, and names the window
 * ids with a fixed role.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionToUW : UWAction
{
    public const int UW_ID_PACK_INFO_TEMPLATE = 200;
    public const int UW_ID_SALE_UNTIL = 10000;
    public const int UW_ID_NEWS = 10001;
    public const int UW_ID_CLAN_ANNOUNCEMENT = 10002;
    public const int UW_ID_2x2_HINT = 10003;
    public const int UW_ID_RECRUIT_BOX = 10006;
    public const int UW_ID_TUTORIAL_TEMPLATE = 10007;
    public const int UW_ID_PROVIDENT_PACK_INFO = 10100;
    /// <summary>
    /// The overall tutorial range, 10500 to 10800, encloses the recruiting, supply, daily and
    /// leagues ranges below. Ids such as 10550 fall inside it but in none of those four, so a new
    /// group beyond 10800 needs UW_ID_TUTORIAL_TO raised too.
    /// </summary>
    public const int UW_ID_TUTORIAL_FROM = 10500;
    public const int UW_ID_RECRUITING_TUTORIAL_FROM = 10500;
    public const int UW_ID_RECRUITING_TUTORIAL_TO = 10502;
    public const int UW_ID_SUPPLY_TUTORIAL_FROM = 10600;
    public const int UW_ID_SUPPLY_TUTORIAL_TO = 10601;
    /// <summary>
    /// FROM equals TO, so the range holds one id when both ends count as inside.
    /// </summary>
    public const int UW_ID_DAILY_TUTORIAL_FROM = 10700;
    public const int UW_ID_DAILY_TUTORIAL_TO = 10700;
    public const int UW_ID_LEAGUES_TUTORIAL_FROM = 10800;
    public const int UW_ID_LEAGUES_TUTORIAL_TO = 10800;
    public const int UW_ID_TUTORIAL_TO = 10800;

    public override int EntityType => EntityTypes.UW_ACTION_TO_UW;

    public int wId { get; set; }

    public override UWAction cloneMe() => new UWActionToUW { wId = wId };
}
