/*
 * Fills the map panel of the loading window. Initiate writes the mission's name and the scale at
 * once, then starts a coroutine that waits for the battle's resource loader, sets the picture and
 * places the markers of bases and stands. Until the picture is set, a waiting sign stands in its
 * place. AddMarker multiplies by the scale that Initiate stores, so the scale has to be set before
 * the coroutine starts.
 */
namespace com.stonecrow.vyr.gui.loadingwindow;

/// <summary>The map of the coming battle with all bases and stands, as soon as its picture can be had.</summary>
public class GUILoadingWindowBattleMinimap : SceneComponent
{
    private const int TextUnknownMap = 1480;

    [FromTemplate] private UITexture m_mapTexture = null!;
    [FromTemplate] private UILabel m_mapLabel = null!;
    [FromTemplate] private SceneObject m_minimapAnchor = null!;
    [FromTemplate] private SceneObject m_waitingCyrcle = null!;
    [FromTemplate] private SceneObject m_baseAnchor = null!;
    [FromTemplate] private SceneObject m_baseTemplate = null!;
    [FromTemplate] private SceneObject m_standTemplate = null!;
    private Vector3 m_scaleFactor;

    public void Initiate(LoadingWindowBattleBuilderInfo? builderInfo)
    {
        if (builderInfo == null)
        {
            m_mapLabel.Text = Texts.Get(TextUnknownMap);
            return;
        }
        var mission = builderInfo.Description.Mission;
        m_mapLabel.Text = new LocalizationStringsLoader().ParseLocalizationString(mission.Name);
        // Texture units per map cell: a picture 512 wide over a map 64 wide gives 8, so a cell at
        // X 10 lands at 80. The zero for Z flattens markers onto the picture.
        m_scaleFactor = new(m_mapTexture.Width / (float)mission.Map.Width, m_mapTexture.Height / (float)mission.Map.Height, 0);
        ShowWaiting(true);
        // A load begun by an earlier call would otherwise go on and place the markers of its old
        // description.
        StopAllRoutines();
        // Without synced time no load starts and the waiting sign stays until Initiate is called
        // with a synced info.
        if (builderInfo.IsTimeSynced)
            StartRoutine(LoadPicture(builderInfo.Description));
    }

    private void ShowWaiting(bool isWaiting)
    {
        m_minimapAnchor.SetActive(!isWaiting);
        m_waitingCyrcle.SetActive(isWaiting);
    }

    private IEnumerator LoadPicture(ClientBattleDescription description)
    {
        // Looks again each frame, with no time limit. The map info is read only after the loader
        // exists.
        while (ClientBattleContext.BattleResourcesLoader == null)
            yield return null;
        var map = ClientBattleContext.BattleMapInfo!;
        m_mapTexture.MainTexture = ClientBattleContext.BattleResourcesLoader.LoadMinimapTexture(map.MinimapTextureFilename);
        m_mapTexture.SetLocalEulerAnglesZ(-map.MapRotation);
        ShowWaiting(false);
        // Clears the markers of an earlier load, which would otherwise stay beside the new ones.
        m_baseAnchor.Transform.DestroyChildrens();
        foreach (var player in description.Alliances.SelectMany(alliance => alliance.Players))
            AddMarker(m_baseTemplate, player.BaseCoordinate, map.MapRotation).Color = player.MiniMapColor;
        foreach (var (stand, places) in description.Stands)
            foreach (var place in places)
                AddMarker(m_standTemplate, place, map.MapRotation).SpriteName = $"stand_{stand}";
    }

    private UISprite AddMarker(SceneObject template, Vector3 cell, float mapRotation)
    {
        var marker = LoomTools.AddChild(m_baseAnchor, template)!.GetComponent<UISprite>()!;
        // A negative X means no place on the map: the marker is hidden but still returned, so
        // callers can set its colour or sprite without a check.
        marker.SetActive(cell.X >= 0);
        marker.SetLocalPosition(cell * m_scaleFactor);
        marker.SetLocalEulerAnglesZ(mapRotation);
        return marker;
    }
}
