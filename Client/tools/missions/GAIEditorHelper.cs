/*
 * Turns the numbers in a mission's script into names and colours, and works out when a command's
 * turn comes. Route, attack and quest names come from fixed tables whose strings pass through
 * FixedTexts; unit and building names come from the loaded map texts, after GAISettings has turned
 * a faction's kind into a whole number. The lookups answer an unknown number with an empty string
 * or false, and the NameOf methods put UnknownName in its place.
 */
namespace com.stonecrow.vyr.scenes.battle.map.gai.ember.editor;

/// <summary>How the editor names and colours what a script speaks of by number.</summary>
public static class GAIEditorHelper
{
    public const string UnknownName = "Unknown name";

    /// <summary>
    /// Added to a type's number to get its text: building 205 has text 12205.
    /// </summary>
    private const int UnitNames = 11000, BuildingNames = 12000;

    /// <summary>
    /// GetMainColor clamps the base to the length of this array for both sides, so the two must
    /// stay equally long. Base -1 takes the first shade and base 6 the last; side 0 is white
    /// whatever the base.
    /// </summary>
    private static readonly Color[] OwnShades = [new(0.82f, 0.98f, 1), new(0.52f, 0.78f, 1), new(0.78f, 0.77f, 1), new(0.46f, 0.55f, 1)];
    private static readonly Color[] OtherShades = [new(1, 0.85f, 0.85f), new(1, 0.69f, 0.69f), new(1, 0.73f, 0.87f), new(1, 0.48f, 0.48f)];

    /// <summary>
    /// The position is the type's number, so a new entry belongs at the end.
    /// </summary>
    private static readonly string[] RouteTypes = ["土地Land", "水Water", "两栖Amphibian", "巡逻Patrol", "Caravan", "战斗者/战斗机Fighter", "轰炸机Bomber", "洲际导弹Nuclear"];
    private static readonly string[] AttackTypes = ["水-陆地Водноназемные", "陆地Наземные", "水Водные", "战斗者/战斗机Истребители", "轰炸机Бомбардировщики", "超级武器Сверхоружие"];

    private static readonly Dictionary<int, string> QuestClasses = new()
    {
        [0] = "辅助任务Вспомогательное задание",
        [1] = "累积胜利条件Совокупное условие победы",
        [2] = "独家胜利条件Эксклюзивное условие победы",
        [10] = "教程Туториал",
        [20] = "探索Квест",
    };

    private static readonly Dictionary<int, string> QuestMissions = new()
    {
        [0] = "消灭所有Уничтожить все",
        [1] = "摧毁所有建筑物Уничтожить все здания",
        [2] = "摧毁主要指挥中心Уничтожить главный командный центр",
        [10] = "摧毁某些建筑物Уничтожить определенные здания",
        [11] = "摧毁某些单位Уничтожить определенных юнитов",
        [12] = "撤离某些单位Эвакуировать определенных юнитов",
        [13] = "夺旗Захватить флаги",
        [14] = "等待计时器结束Дождаться конца таймера",
        [15] = "消灭gai敌人基地Уничтожить базу гаи-противника",
        [16] = "迅速撤离单位Эвакуировать юнитов быстро",
        [100] = "选择单位或建筑物Выбрать юнитов или здания",
        [101] = "单位到某一点Прийти юнитами в определенную точку",
        [102] = "在某一点打开雾Вскрыть туман в определенной точке",
        [103] = "开始轰炸领土Начать бомбардировку территории",
        [104] = "将单位转移到攻城模式Перевести юнитов в осадный режим",
        [105] = "等到装置或建筑物柜台结束Дождаться окончания работы счетчика юнитов или зданий",
        [106] = "激活箱子（指定坐标或指定坐标）Активировать сундук (любой или в указанных координатах)",
        [107] = "拿起箱子（任何或指定的坐标）Подобрать сундук (любой или в указанных координатах)",
        [108] = "指定的建筑物应该完全健康。Указанное здание должно стать полностью здоровым",
    };

    public static bool GetBuildingPrototypeName(int side, int id, out string name) => FindName(BuildingNames, side, id, out name);

    public static bool GetUnitPrototypeName(int side, int id, out string name) => FindName(UnitNames, side, id, out name);

    public static string NameOfBuilding(int side, int id) => GetBuildingPrototypeName(side, id, out var name) ? name : UnknownName;

    public static string GetRouteTypeEng(int type) => Translate(RouteTypes.ElementAtOrDefault(type));

    public static string GetQuestObligatoryName(int type) => Translate(QuestClasses.GetValueOrDefault(type));

    public static string GetQuestMissionName(int type) => Translate(QuestMissions.GetValueOrDefault(type));

    /// <summary>
    /// The name is set even on failure, to an empty string; a negative or too large type ends there
    /// as well.
    /// </summary>
    public static bool GetAttackTypeName(int type, out string name) => (name = Translate(AttackTypes.ElementAtOrDefault(type))) != "";

    public static string NameOfAttack(int type) => GetAttackTypeName(type, out var name) ? name : UnknownName;

    /// <summary>Side 1 is blue, the others are red; the shade tells the base.</summary>
    public static Color GetMainColor(int side, int baseNo) =>
        side == 0 ? Color.White : (side == 1 ? OwnShades : OtherShades)[Math.Clamp(baseNo, 0, OwnShades.Length - 1)];

    /// <summary>The ticks from the script's start until the command runs, if nothing halts the script.</summary>
    public static int CalculateTickOfExecution(IReadOnlyList<GAICommand> commands, GAICommand command)
    {
        // A command that isn't in the list lets this run to the end, which the assertion catches
        // by the count.
        var before = commands.TakeWhile(other => other != command).ToList();
        SCDebug.Assert(before.Count < commands.Count, "The command isn't in the list");
        // The command's own delay is left out, and so are those of disabled commands: delays of
        // 10, 5 (disabled) and 20 before it give 30.
        return before.Where(other => other.Enabled != 0).Sum(other => other.Delay);
    }

    private static string Translate(string? text) => text == null ? "" : FixedTexts.Get(text);

    private static bool FindName(int first, int side, int id, out string name)
    {
        // A kind below 100 is raised to the side's faction: kind 5 of faction 2 becomes 105, so a
        // unit's text is 11105. Without live settings the number is used as it stands.
        if (GAISettings.FindGAI().IsAlive(out var settings))
            id = settings.TypeOf(side, id);
        name = MapBundles.Content.Texts.GetValueOrDefault(first + id, "");
        return name != "";
    }
}
