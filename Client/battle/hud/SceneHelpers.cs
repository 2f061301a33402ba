namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Puts the loading window in front as soon as the battle's scene is there.</summary>
public class GUIBattleLoadingStatusUpdater : SceneComponent
{
    protected override void OnCreated()
    {
        if (BattleStartModeHelper.IsUndefined || BattleStartModeHelper.IsMapEditor)
            GUILoadingWindowHelper.SetUseUsualWindow();
        GUILoadingWindowHelper.CreateLoadingWindow(ClientBattleContext.Screen.Root, window =>
            window.ShowBattleStart(false, ShowTipStyle.ShowPrev, ClientBattleContext.ProgressCalculator, ClientBattleContext.Description, null));
    }
}

/// <summary>A button that hides some objects and shows others. It knows those that were active when it began.</summary>
public class GUIBattleOnOffObjects : SceneComponent
{
    [FromTemplate] private List<string> m_enableNames = [];
    [FromTemplate] private List<string> m_disableNames = [];

    private List<SceneObject> m_enableGOs = [];
    private List<SceneObject> m_disableGOs = [];

    protected override void OnFirstUpdate() => (m_enableGOs, m_disableGOs) = (FindAll(m_enableNames), FindAll(m_disableNames));

    private static List<SceneObject> FindAll(List<string> names) => [.. names.Select(SceneObject.Find).OfType<SceneObject>()];

    private void OnClick()
    {
        m_disableGOs.ForEach(target => target.SetActive(false));
        m_enableGOs.ForEach(target => target.SetActive(true));
    }
}

/// <summary>Puts a copy of each template below its object when the scene begins.</summary>
public class PrefabCreator : SceneComponent
{
    [FromTemplate] public List<SceneObject> Prefabs = [];

    protected override void OnFirstUpdate()
    {
        Prefabs.ForEach(prefab => SceneObject.Clone(prefab, Transform, true));
        Prefabs = [];
    }
}
