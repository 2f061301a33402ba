namespace com.stonecrow.vyr.scenes.logon;

/// <summary>Fades its pictures in, one after the other, rests, and goes on to the logon.</summary>
public class SplashCtrl : SceneComponent
{
    private const float RestSeconds = 2;

    [FromTemplate] private Texture2D[] m_textures = [];
    [FromTemplate] private UITexture _sp = null!;
    [FromTemplate] private float time = 2;

    /// <summary>Templates and pictures of the next scenes, which are loaded while nothing moves.</summary>
    [FromTemplate] private string[] m_ahead = [];

    // A change of scenes frees what nobody holds.
    private AssetRequest[] m_loads = [];

    protected override void OnFirstUpdate()
    {
        StartRoutine(Show());
        // The logon's first screen needs the tables for its texts.
        ConfigManager.InitConfig(null);
        SDKCtrl.Instance!.TrackCustomEventFlow(CustomEvent.panel_splash_event_id, CustomEvent.panel_enter_spalsh);
    }

    private IEnumerator Show()
    {
        foreach (var picture in m_textures)
        {
            _sp.MainTexture = picture;
            for (var passed = 0f; passed < time; passed += Clock.Delta)
            {
                _sp.Alpha = passed / time;
                yield return null;
            }
        }
        _sp.Alpha = 1;
        LuaManager.Instance.Startup();
        m_loads = Array.ConvertAll(m_ahead, name => Assets.LoadAsync(name));
        yield return RoutineWait.Seconds(RestSeconds);
        GUILoadingWindowHelper.SetUseStartWindow();
        GUILoadingWindowHelper.PreCreateWindow(() => ApplicationUtils.LoadScene(VyrScene.Logon));
    }
}
