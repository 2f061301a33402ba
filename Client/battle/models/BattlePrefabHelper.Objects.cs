/*
 * Puts flags, boxes and check points on the cells of the battle map. The name methods map a kind
 * to the name of its template, CenterOf finds the spot, and Place clones the template there, or
 * reports that it is missing and returns null. What null leads to is up to the caller: a block for
 * flags and boxes, an empty object for check points, and null again from CreateEventObject. The
 * map has to be in ClientBattleContext before anything is placed.
 */
namespace com.stonecrow.vyr.scenes.battle;

// Flags, boxes and check points.
public static partial class BattlePrefabHelper
{
    private const float TurnOfBoxesMax = 30, SizeOfMissingBox = 0.5f;

    private static int MapRotation => ClientBattleContext.BattleMapInfo.MapRotation;

    public static string GetFlagPrefabName(ClientFlagModelType model) =>
        model switch { ClientFlagModelType.Flag_4 => "other/flag_4", ClientFlagModelType.Flag_3 => "other/flag_3", _ => "other/flag_2" };

    /// <summary>
    /// An undefined value is reported but still gets a name, that of the bonus box, as does a
    /// defined kind without an arm of its own. The tree and the rocket have one template for land
    /// and water. In the bonus box the suffix stands before the number: other/bonus_box_water_1.
    /// </summary>
    public static string GetEventObjectPrefabName(ClientEventObjectModelType model, bool isWater)
    {
        if (!Enum.IsDefined(model))
            SCDebug.Error("Invalid EventObjectModelType", new ClientEventPairList { { CEParamNameS.Model, model } });
        var water = isWater ? "_water" : "";
        return model switch
        {
            ClientEventObjectModelType.BoxBlue => "other/tournament_box_blue" + water,
            ClientEventObjectModelType.BoxRed => "other/tournament_box_red" + water,
            ClientEventObjectModelType.BoxGold => "other/tournament_box_yellow" + water,
            ClientEventObjectModelType.BoxBig => "other/tournament_box_big" + water,
            ClientEventObjectModelType.PumpkinGood or ClientEventObjectModelType.PumpkinBad => "other/tournament_pumpkin" + water,
            ClientEventObjectModelType.Tree => "other/tournament_tree",
            ClientEventObjectModelType.SignalRocket => "other/signal_rocket",
            _ => $"other/bonus_box{water}_1",
        };
    }

    public static SceneObject CreateFlag(Transform parent, Point2i cell, ClientFlagModelType model) =>
        Place(GetFlagPrefabName(model), "CreateFlag::The flag prefab is not found", parent, CenterOf(cell), MapRotation).IsAlive(out var flag)
            ? flag
            : CreateBlock(parent, CenterOf(cell), Vector3.One);

    public static SceneObject CreateBonusBox(Transform parent, Point2i cell, ClientEventObjectModelType model, bool isWater) =>
        CreateEventObject(model, isWater, parent, CenterOf(cell)).IsAlive(out var box) ? box : CreateBlock(parent, CenterOf(cell), new(SizeOfMissingBox));

    /// <summary>The plain check point has no model.</summary>
    public static SceneObject CreateCheckPoint(Transform parent, Point2i cell, ClientEventObjectModelType model, bool isWater)
    {
        if (model != ClientEventObjectModelType.Default && CreateEventObject(model, isWater, parent, CenterOf(cell)).IsAlive(out var shown))
            return shown;
        var point = new SceneObject("checkPoint");
        point.Transform.SetParent(parent, keepWorld: false);
        // Set after the parent: with keepWorld false, a position given earlier would be taken as
        // relative to the parent and shift the point.
        point.Transform.Position = CenterOf(cell);
        return point;
    }

    /// <summary>
    /// NextSingle gives 0 up to just under 1, so the random part runs from -30 to just under 30:
    /// 0.75 becomes 0.5 * 30 = 15, before the map's rotation is taken off.
    /// </summary>
    public static SceneObject? CreateEventObject(ClientEventObjectModelType model, bool isWater, Transform parent, Vector3 position) => Place(
        GetEventObjectPrefabName(model, isWater), "CreateEventObject::The prefab is not found", parent, position,
        (Random.Shared.NextSingle() * 2 - 1) * TurnOfBoxesMax - MapRotation);

    /// <summary>
    /// The array is indexed by row first, so y comes before x.
    /// </summary>
    private static Vector3 CenterOf(Point2i cell) => ClientBattleContext.Map.CenterCellWorldPoints[cell.y, cell.x];

    private static SceneObject? Place(string name, string failure, Transform parent, Vector3 position, float angle)
    {
        if (Assets.Load<SceneObject>(name).IsAlive(out var prefab))
            return SceneObject.Clone(prefab, position, BattleMap3DUtils.Orientate(angle), parent);
        SCDebug.Error(failure, new ClientEventPairList { { CEParamNameS.PrefabName, name } });
        return null;
    }
}
