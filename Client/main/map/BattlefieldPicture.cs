namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A battle's map from above; without a mission, a question mark.</summary>
public sealed class BattlefieldPicture : SceneComponent
{
    private const int NoMap = -1;

    public void Show(MissionDescription? mission)
    {
        this.SetLocalEulerAnglesZ(mission?.MapRotation ?? 0);
        Show(mission?.Map.Id ?? NoMap);
    }

    private void Show(int mapId) => GUICustomUtil.GetShowTexture(mapId, picture =>
    {
        GetComponent<UITexture>()!.MainTexture = picture;
        if (picture != null || mapId == NoMap)
            return;
        SCDebug.Error($"Map with id={mapId} not found", "Can't find map texture");
        Show(NoMap);
    });
}

public static class GUICustomUtil
{
    private static readonly Dictionary<int, Texture?> pictures = [];

    /// <summary>A map's picture is painted from its plan, once. A negative id gives the empty picture, an unknown one none.</summary>
    public static void GetShowTexture(int textureId, Action<Texture?> callback)
    {
        if (pictures.GetValueOrDefault(textureId) == null)
            pictures[textureId] = textureId < 0 ? Assets.Load<Texture2D>("minimap_empty_custom") : Paint(textureId);
        callback(pictures[textureId]);
    }

    private static Texture? Paint(int mapId) =>
        MapBundles.Content.Missions.Values.FirstOrDefault(mission => mission.Map.Id == mapId) is { } played ? MapBundles.PictureOf(played.Map) : null;
}
