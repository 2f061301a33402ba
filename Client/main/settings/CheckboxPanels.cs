namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>Settings as plain check boxes, for templates that want them so. A click stores its value at once.</summary>
public abstract class GUIMainSettingsCheckboxPanel : SceneComponent, ILocalizable
{
    protected static ClientDeviceQuality Quality => ClientContext.Quality;

    public abstract void OnLocalizationChange();

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            OnLocalizationChange();
    }

    protected static void Bind(GUIMainCheckboxText box, int textId, bool isChecked, Action<bool> store)
    {
        box.Localize(Texts.Get(textId));
        box.ChangeValue(isChecked);
        box.Initiate(isOn => GameSettings.ChangeQuality(_ => store(isOn)));
    }
}

public sealed class GUIMainSettingsCentralPanelSoundGraphics : GUIMainSettingsCheckboxPanel
{
    private const int SoundsText = 132, MusicText = 133, ShadowsText = 134, CloudsText = 135, LowestLevelText = 137, VibroText = 156;

    private static readonly ClientGraphicsQualityLevel[] levels = [ClientGraphicsQualityLevel.Low, ClientGraphicsQualityLevel.Medium, ClientGraphicsQualityLevel.High];

    [FromTemplate] private GUIMainCheckboxText m_shadowsCheckbox = null!, m_cloudsCheckbox = null!, m_soundCheckbox = null!, m_musicCheckbox = null!, m_vibroCheckbox = null!;
    [FromTemplate] private UIDropDown m_levelsList = null!;

    public override void OnLocalizationChange()
    {
        Bind(m_shadowsCheckbox, ShadowsText, Quality.Shadows, isOn => Quality.Shadows = isOn);
        Bind(m_cloudsCheckbox, CloudsText, Quality.Clouds, isOn => Quality.Clouds = isOn);
        Bind(m_soundCheckbox, SoundsText, Quality.Sounds, isOn => GUIMainSettingsSounds.ApplyAudioSettings(quality => quality.Sounds = isOn));
        Bind(m_musicCheckbox, MusicText, Quality.Music, isOn => GUIMainSettingsSounds.ApplyAudioSettings(quality => quality.Music = isOn));
        Bind(m_vibroCheckbox, VibroText, Quality.Vibro, isOn => Quality.Vibro = isOn);
        m_vibroCheckbox.SceneObject.SetActive(VyrVibro.IsSupport);
        m_levelsList.Changed = null;
        m_levelsList.Items = [.. levels.Select((_, index) => Texts.Get(LowestLevelText + index))];
        m_levelsList.Value = m_levelsList.Items[Math.Max(Array.FindLastIndex(levels, level => level <= Quality.BattleGraphicsLevel), 0)];
        m_levelsList.Changed = () => GameSettings.ChangeQuality(quality => quality.BattleGraphicsLevel = levels[m_levelsList.Items.IndexOf(m_levelsList.Value)]);
    }
}

public sealed class GUIMainSettingsCentralPanelConrols : GUIMainSettingsCheckboxPanel
{
    private const int CameraRotationText = 154;

    [FromTemplate] private GUIMainCheckboxText m_cameraRotationCheckbox = null!;

    public override void OnLocalizationChange() => Bind(m_cameraRotationCheckbox, CameraRotationText, Quality.CameraRotation, isOn => Quality.CameraRotation = isOn);
}

public sealed class GUIMainSettingsCentralPanelPush : GUIMainSettingsCheckboxPanel
{
    private const int UpgradesText = 148, MessagesText = 149, LotteryText = 150, PromotionsText = 151, RemindersText = 152;

    [FromTemplate] private GUIMainCheckboxText m_pushUpgradeCheckbox = null!, m_pushMessagesCheckbox = null!, m_pushLotteryCheckbox = null!;
    [FromTemplate] private GUIMainCheckboxText m_pushPromoCheckbox = null!, m_pushRegularCheckbox = null!;

    public override void OnLocalizationChange()
    {
        Bind(m_pushUpgradeCheckbox, UpgradesText, Quality.PushUpgrade, isOn => Quality.PushUpgrade = isOn);
        Bind(m_pushLotteryCheckbox, LotteryText, Quality.PushLottery, isOn => Quality.PushLottery = isOn);
        Bind(m_pushPromoCheckbox, PromotionsText, Quality.PushPromo, isOn => Quality.PushPromo = isOn);
        Bind(m_pushRegularCheckbox, RemindersText, Quality.PushRegular, isOn => Quality.PushRegular = isOn);
        Bind(m_pushMessagesCheckbox, MessagesText, ClientMainContext.PushParameters.AllChatPush, PushMessagesClick);
    }

    /// <summary>This one is the server's to keep.</summary>
    private static void PushMessagesClick(bool isOn)
    {
        ClientMainContext.PushParameters.AllChatPush = isOn;
        ClientMainContext.Network.SendMessageAsync(new PushSwitcher { PushType = PushParameters.ALL_CHAT, Checked = isOn });
    }
}
