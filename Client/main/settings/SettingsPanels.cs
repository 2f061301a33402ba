/*
 * Connects the setting controls with the live state and the stored preferences. On every OnEnabled
 * a panel fills its controls from ClientMainContext and the shared ClientDeviceQuality, so it
 * shows what holds now. Changes then take one of two ways: those of the device quality go through
 * GameSettings.ChangeQuality, which edits the shared object and saves it, and the rest set a
 * ClientMainContext flag and write the preference. Two settings differ: the friends' watching flag
 * goes to the server and is turned back on refusal, and the side margin is applied to the
 * interface when the sounds panel closes.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>Every change of a setting holds at once and is stored at once.</summary>
public static class GameSettings
{
    /// <summary>
    /// A level's position here is the index of its toggle in the graphics control, so both must
    /// keep the same order and length.
    /// </summary>
    public static readonly ClientGraphicsQualityLevel[] GraphicsLevels =
        [ClientGraphicsQualityLevel.Low, ClientGraphicsQualityLevel.Medium, ClientGraphicsQualityLevel.High];

    public static ClientDeviceQuality Quality => ClientContext.Quality;

    public static void ChangeQuality(Action<ClientDeviceQuality> change)
    {
        // The change edits the shared object in place and must come before Save, which would
        // otherwise store the old values.
        change(Quality);
        Quality.Save();
    }

    public static void Store(string key, bool isOn) => Preferences.SetInt(key, isOn ? 1 : 0);

    /// <summary>
    /// The assignment inside the call sets the live flag and yields the same value for the
    /// preference, so the two can't differ. The setters below work alike.
    /// </summary>
    public static void SetBuildingInfo(bool isOn) =>
        Store(ClientConfiguration.Instance.PrefKeys.BuildSettingInfoShowFlag, ClientMainContext.BuildSettingInfoShowFlag = isOn);

    public static void SetOwnUnitInfo(bool isOn) =>
        Store(ClientConfiguration.Instance.PrefKeys.OwnUnitSettingInfoShowFlag, ClientMainContext.OwnUnitSettingInfoShowFlag = isOn);

    public static void SetAutoPlaceBuild(bool isOn) =>
        Store(ClientConfiguration.Instance.PrefKeys.AutoPlaceBuildSettingInfoShowFlag, ClientMainContext.AutoPlaceBuildShowFlag = isOn);
}

/// <summary>The switches of the game, from the graphics to being watched by friends.</summary>
public abstract class GUIAbstractSettingsCentralPanel : SceneComponent
{
    private const string WatchCommand = "FRIENDS_OB_SETTING";

    [FromTemplate] private GUIMainSettingsSingleToggle m_graphicQualityToggle = null!, m_cloudToggle = null!, m_shadowToggle = null!;
    [FromTemplate] private GUIMainSettingsSingleToggle m_buildingInfoToggle = null!, m_cameraSettingToggle = null!, m_ownUnitSettingToggle = null!;
    [FromTemplate] private GUIMainSettingsSingleToggle m_highFrameToggle = null!, m_autoPlaceBuildToggle = null!;
    [FromTemplate] private GUIMainSettingsSingleToggle m_civilVoiceToggle = null!, m_obToggle = null!;

    protected override void OnEnabled()
    {
        InitToggles();
        // Paired with OnDisabled, so a refusal is handled while the panel is enabled, and opening
        // it repeatedly doesn't add up handlers.
        CommonAnswer.Refused += OnRefused;
    }

    protected override void OnDisabled() => CommonAnswer.Refused -= OnRefused;

    /// <summary>
    /// Quality level, clouds and shadows pass through here, so a derived panel can add its own step
    /// to them. Camera rotation and high frame rate call GameSettings directly and are not affected
    /// by an override.
    /// </summary>
    protected virtual void ChangeGraphics(Action<ClientDeviceQuality> change) => GameSettings.ChangeQuality(change);

    private static void OnHighFrameChange(bool isOn)
    {
        GameSettings.ChangeQuality(quality => quality.HighFrame = isOn);
        Utils.SetFrame(isOn);
    }

    private static void OnCivilVoiceChange(bool isOn)
    {
        // The choice is kept even if the voice service is off or refuses it.
        GameSettings.Store(ClientConfiguration.Instance.PrefKeys.CivilVoiceFlag, ClientMainContext.CivilVoiceFlag = isOn);
        // Zero means success; another code is bound to result and logged. With the service
        // disabled the check stops early and EnableCivilVoice isn't called.
        if (VoiceSDK.Enable && VoiceSDK.EnableCivilVoice(isOn) is not 0 and var result)
            SCDebug.Error("VoiceSDK EnableCivilVoice fail, ret=" + result);
    }

    /// <summary>The server alone keeps this setting.</summary>
    public static void SendObFlag() => Module.Send(WatchCommand, ("obOpen", ClientMainContext.ObFlag));

    private static void OnObChange(bool isOn)
    {
        // Set before sending, because SendObFlag takes the value from ClientMainContext. The
        // switch thus changes without waiting for the server, and OnRefused undoes it if need be.
        ClientMainContext.ObFlag = isOn;
        SendObFlag();
    }

    private void OnRefused(string command)
    {
        // Refusals of other commands arrive here too and are ignored. For this one the flag is
        // flipped back: turned on and refused, it goes from true to false. Bind then shows that
        // without calling OnObChange, so the correction isn't sent as a new request.
        if (command == WatchCommand)
            m_obToggle.Bind(ClientMainContext.ObFlag = !ClientMainContext.ObFlag, OnObChange);
    }

    private void InitToggles()
    {
        var shown = GameSettings.Quality;
        // IndexOf gives -1 for a level that isn't offered, and SetInitToggleValue would reject
        // that. Max turns it into 0, so the lowest level appears chosen; the stored one stays
        // until the player picks.
        m_graphicQualityToggle.SetInitToggleValue(Math.Max(Array.IndexOf(GameSettings.GraphicsLevels, shown.BattleGraphicsLevel), 0));
        // Bind handles two states, so this control with its three levels is set up by hand. The
        // reported index picks from the same array that gave the first one.
        m_graphicQualityToggle.Initiate(index => ChangeGraphics(quality => quality.BattleGraphicsLevel = GameSettings.GraphicsLevels[index]));
        m_cloudToggle.Bind(shown.Clouds, isOn => ChangeGraphics(quality => quality.Clouds = isOn));
        m_shadowToggle.Bind(shown.Shadows, isOn => ChangeGraphics(quality => quality.Shadows = isOn));
        m_cameraSettingToggle.Bind(shown.CameraRotation, isOn => GameSettings.ChangeQuality(quality => quality.CameraRotation = isOn));
        m_highFrameToggle.Bind(shown.HighFrame, OnHighFrameChange);
        // The control is bound even where it is hidden, so its state is right whether or not it
        // shows.
        m_highFrameToggle.SceneObject.SetActive(!ZintraManager.IsFpsChannel());
        m_buildingInfoToggle.Bind(ClientMainContext.BuildSettingInfoShowFlag, GameSettings.SetBuildingInfo);
        m_ownUnitSettingToggle.Bind(ClientMainContext.OwnUnitSettingInfoShowFlag, GameSettings.SetOwnUnitInfo);
        m_autoPlaceBuildToggle.Bind(ClientMainContext.AutoPlaceBuildShowFlag, GameSettings.SetAutoPlaceBuild);
        m_civilVoiceToggle.Bind(ClientMainContext.CivilVoiceFlag, OnCivilVoiceChange);
        m_civilVoiceToggle.SceneObject.SetActive(VoiceSDK.Enable);
        m_obToggle.Bind(ClientMainContext.ObFlag, OnObChange);
    }
}

/// <summary>How taps turn into orders.</summary>
public class GUIMainSettingsOperations : SceneComponent
{
    [FromTemplate] private GUIMainSettingsMultipleToggle m_selectAllUnitToggle = null!, m_doubleClickSelectUnitToggle = null!;
    [FromTemplate] private GUIMainSettingsSingleToggle m_doubleClickMoveToggle = null!;
    [FromTemplate] private GUIMainSettingsSingleCheckbox m_cannonAutoErectCheckbox = null!, m_bomberAutoBombCheckbox = null!;

    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    /// <summary>
    /// Bit i of the mask stands for box i: boxes 0 and 2 ticked are stored as 5. The mask is
    /// written whole, not box by box.
    /// </summary>
    public static void OnSelectAllUnitValueChange(int mask) => Preferences.SetInt(Keys.SelectAllUnit, ClientMainContext.SelectAllUnit = mask);

    public static void OnDoubleClickSelectUnitValueChange(int mask) =>
        Preferences.SetInt(Keys.DoubleClickSelectUnit, ClientMainContext.DoubleClickSelectUnit = mask);

    protected override void OnEnabled()
    {
        m_selectAllUnitToggle.SetInitToggleValue(ClientMainContext.SelectAllUnit);
        m_selectAllUnitToggle.Initiate(OnSelectAllUnitValueChange);
        m_doubleClickSelectUnitToggle.SetInitToggleValue(ClientMainContext.DoubleClickSelectUnit);
        m_doubleClickSelectUnitToggle.Initiate(OnDoubleClickSelectUnitValueChange);
        // Kept as the index of the chosen toggle, not as a bool, so the number goes to the
        // preference unchanged.
        m_doubleClickMoveToggle.SetInitToggleValue(ClientMainContext.DoubleClickMove);
        m_doubleClickMoveToggle.Initiate(OnDoubleClickMoveChange);
        m_cannonAutoErectCheckbox.SetInitToggleValue(ClientMainContext.CannonAutoErect);
        m_cannonAutoErectCheckbox.Initiate(OnCannonAutoErectChange);
        m_bomberAutoBombCheckbox.SetInitToggleValue(ClientMainContext.BomberAutoBomb);
        m_bomberAutoBombCheckbox.Initiate(OnBomberAutoBombChange);
    }

    private static void OnDoubleClickMoveChange(int index) => Preferences.SetInt(Keys.DoubleClickMove, ClientMainContext.DoubleClickMove = index);

    private static void OnCannonAutoErectChange(bool isOn) => GameSettings.Store(Keys.CannonAutoErect, ClientMainContext.CannonAutoErect = isOn);

    private static void OnBomberAutoBombChange(bool isOn) => GameSettings.Store(Keys.BomberAutoBomb, ClientMainContext.BomberAutoBomb = isOn);
}

/// <summary>Music, sounds and vibration, and the margins of a very wide screen.</summary>
public class GUIMainSettingsSounds : SceneComponent
{
    /// <summary>
    /// Caps the margin on each side: an interface of 2000 by 720 is 720 wider than 16:9 and would
    /// get 360, but is held to 100.
    /// </summary>
    private const int WidestMargin = 100;

    [FromTemplate] private GUIMainSettingsSingleToggle m_vibroEffectToggle = null!, m_musicToggle = null!;
    [FromTemplate] private GUIMainSettingsSingleToggle m_voiceChatToggle = null!, m_soundEffectToggle = null!;
    [FromTemplate] private GUIMainSettingsSlider m_adaptiveWidthSlider = null!;
    [FromTemplate] private GUIMainSettingsAdaptiveWidthPreview m_adaptiveWidthPreview = null!;

    /// <summary>
    /// The margin as it was when the panel opened; OnDisabled compares with it.
    /// </summary>
    private int m_openPanelAdaptiveWidth;

    /// <summary>Half of what an interface of that size is wider than 16:9.</summary>
    public static int GetMaxAdaptiveWidth(float width, float height) => Math.Clamp((int)((width - height * 16 / 9) / 2), 0, WidestMargin);

    protected override void OnEnabled()
    {
        var shown = GameSettings.Quality;
        m_vibroEffectToggle.SceneObject.SetActive(VyrVibro.IsSupport);
        m_vibroEffectToggle.Bind(shown.Vibro, isOn => GameSettings.ChangeQuality(quality => quality.Vibro = isOn));
        m_musicToggle.Bind(shown.Music, isOn => ApplyAudioSettings(quality => quality.Music = isOn));
        m_soundEffectToggle.Bind(shown.Sounds, isOn => ApplyAudioSettings(quality => quality.Sounds = isOn));
        m_voiceChatToggle.Bind(shown.VoiceChat, isOn => GameSettings.ChangeQuality(quality => quality.VoiceChat = isOn));
        m_voiceChatToggle.SceneObject.SetActive(VoiceSDK.Enable);
        InitAdaptiveWidthValue();
        // Read after InitAdaptiveWidthValue, which may itself lower the margin to fit the screen.
        // What counts as a change in OnDisabled is then just what the slider did.
        m_openPanelAdaptiveWidth = shown.AdaptiveWidth;
    }

    protected override void OnDisabled()
    {
        // While the panel is open, dragging moves the preview alone. The interface is laid out
        // anew once, on closing, and not at all if the slider ended where it began.
        if (GameSettings.Quality.AdaptiveWidth == m_openPanelAdaptiveWidth)
            return;
        // The margin has to be in place before NotifyResized tells the interface to adapt to it.
        UIRoot.SideMargin = GameSettings.Quality.AdaptiveWidth;
        UIRoot.NotifyResized();
        LuaManager.Instance.ClearAllCacheViews();
    }

    public static void ApplyAudioSettings(Action<ClientDeviceQuality> change)
    {
        // Taken before the change, since ChangeQuality edits the same object and the old state
        // would be lost.
        bool hadMusic = GameSettings.Quality.Music;
        GameSettings.ChangeQuality(change);
        AudioUtils.InitializeAdditionalAudioController();
        // Starts music when it has just been switched on. A change of the sounds with music
        // already on must not start the track again.
        if (!hadMusic && GameSettings.Quality.Music)
            AudioUtils.PlaySceneMusic();
    }

    private void InitAdaptiveWidthValue()
    {
        // At 1400 by 720, 16:9 takes 1280, so each side may give (1400 - 1280) / 2 = 60. Without a
        // live root, or on a screen no wider than 16:9, the result is 0 and the slider and its
        // preview are hidden.
        int most = UIRoot.Main.IsAlive(out var root) ? GetMaxAdaptiveWidth(root.ManualWidth, root.ActiveHeight) : 0;
        m_adaptiveWidthSlider.SceneObject.SetActive(most > 0);
        m_adaptiveWidthPreview.SceneObject.SetActive(most > 0);
        if (most == 0)
            return;
        // Brings a margin from a wider screen into range and saves it: 80 stored with 60 possible
        // becomes 60. Must precede SetInitSliderValue, which rejects values beyond the range. It
        // also draws the preview for the first time.
        OnAdaptiveWidthValueChange(Math.Min(GameSettings.Quality.AdaptiveWidth, most));
        m_adaptiveWidthSlider.SetRange(0, most);
        m_adaptiveWidthSlider.SetInitSliderValue(GameSettings.Quality.AdaptiveWidth);
        m_adaptiveWidthSlider.Initiate(OnAdaptiveWidthValueChange);
    }

    private void OnAdaptiveWidthValueChange(float value)
    {
        // The slider reports fractions; 37.8 is cut to 37 both here and in the preview, matching
        // its label.
        GameSettings.ChangeQuality(quality => quality.AdaptiveWidth = (int)value);
        m_adaptiveWidthPreview.SetAdaptiveWidth((int)value);
    }
}

public class GUIMainSettingsAdaptiveWidthPreview : SceneComponent
{
    /// <summary>
    /// Keeps the preview bars visible at margin 0, where they are 10 wide; at 60 they are 70.
    /// </summary>
    private const int LeastWidth = 10;

    [FromTemplate] private UISprite m_leftPreview = null!, m_rightPreview = null!;

    public void SetAdaptiveWidth(int width) => m_leftPreview.Width = m_rightPreview.Width = width + LeastWidth;
}
