/*
 * Shows stored settings as check boxes on three panels and writes a click straight back. Enabling
 * a panel calls its OnLocalizationChange, which binds each box to a text, a current value and a
 * click handler; a change of language takes the same path. Most handlers go through ChangeQuality,
 * sound and music through ApplyAudioSettings. The chat push differs: it lives in PushParameters
 * and is sent to the server.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

using static GameSettings;

/// <summary>Settings as plain check boxes, for pages that want them so. A click stores its value at once.</summary>
public abstract class GUIMainSettingsCheckboxPanel : SceneComponent, ILocalizable
{
    /// <summary>Shows texts and values anew.</summary>
    public abstract void OnLocalizationChange();

    /// <summary>
    /// Values are read again at every enabling, so changes made elsewhere meanwhile show up. A warm
    /// scene skips this.
    /// </summary>
    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            OnLocalizationChange();
    }

    /// <summary>
    /// The value goes in before the handler, so the first filling of a box cannot come back as a
    /// click. Later calls replace text, value and handler together.
    /// </summary>
    protected static void Bind(GUIMainCheckboxText box, int textId, bool isChecked, Action<bool> onClick)
    {
        box.Localize(Texts.Get(textId));
        box.ChangeValue(isChecked);
        box.Initiate(onClick);
    }
}

public sealed class GUIMainSettingsCentralPanelSoundGraphics : GUIMainSettingsCheckboxPanel
{
    /// <summary>
    /// LowestLevelText starts a run of consecutive texts, one for each entry of GraphicsLevels.
    /// </summary>
    private const int GraphicsText = 130, SoundText = 131, SoundsText = 132, MusicText = 133, ShadowsText = 134, CloudsText = 135;
    private const int LevelText = 136, LowestLevelText = 137, VibroText = 156;

    [FromTemplate] private UILabel m_soundHeader = null!, m_graphicsHeader = null!, m_graphicsQualityLevelHeader = null!;
    [FromTemplate] private GUIMainCheckboxText m_shadowsCheckbox = null!, m_cloudsCheckbox = null!;
    [FromTemplate] private GUIMainCheckboxText m_soundCheckbox = null!, m_musicCheckbox = null!, m_vibroCheckbox = null!;
    [FromTemplate] private UIDropDown m_levelsList = null!;
    [FromTemplate] private SceneObject m_testFps = null!;

    public override void OnLocalizationChange()
    {
        MainUI.Caption((m_graphicsHeader, GraphicsText), (m_soundHeader, SoundText), (m_graphicsQualityLevelHeader, LevelText));
        Bind(m_shadowsCheckbox, ShadowsText, Quality.Shadows, isOn => ChangeQuality(quality => quality.Shadows = isOn));
        Bind(m_cloudsCheckbox, CloudsText, Quality.Clouds, isOn => ChangeQuality(quality => quality.Clouds = isOn));
        Bind(m_vibroCheckbox, VibroText, Quality.Vibro, isOn => ChangeQuality(quality => quality.Vibro = isOn));
        Bind(m_soundCheckbox, SoundsText, Quality.Sounds, SoundsClick);
        Bind(m_musicCheckbox, MusicText, Quality.Music, MusicClick);
        // The box is bound even where vibration is unsupported, and merely hidden.
        m_vibroCheckbox.SceneObject.SetActive(VyrVibro.IsSupport);
        // The button needs a benchmark mission for the player's faction; without one StartTestFps
        // could only log an error.
        m_testFps.SetActive(GUIMainSettingsCentralPanel.Benchmark != null);
        SetLocalizedQualityLevelValue();
    }

    public void StartTestFps() => GUIMainSettingsCentralPanel.StartTestFps();

    /// <summary>
    /// Sound and music both take the ApplyAudioSettings route instead of ChangeQuality; keep them
    /// together on it.
    /// </summary>
    private static void SoundsClick(bool isOn) => GUIMainSettingsSounds.ApplyAudioSettings(quality => quality.Sounds = isOn);

    private static void MusicClick(bool isOn) => GUIMainSettingsSounds.ApplyAudioSettings(quality => quality.Music = isOn);

    /// <summary>A stored level between two of the list shows as the lower one, and stays until the player chooses.</summary>
    private void SetLocalizedQualityLevelValue()
    {
        // Unhooked while the list is filled: otherwise setting Value could store the rounded level
        // over the player's own.
        m_levelsList.Changed = null;
        // The text follows from the position: the first level gets 137, the third 139. A longer
        // GraphicsLevels needs further texts in that run.
        m_levelsList.Items = [.. GraphicsLevels.Select((_, index) => Texts.Get(LowestLevelText + index))];
        // Expects GraphicsLevels in ascending order with at least one entry. With levels 1, 3 and
        // 5, a stored 4 gives index 1 and shows the second text; a stored 0 matches none, gives -1
        // and is raised to 0, the lowest level.
        m_levelsList.Value = m_levelsList.Items[Math.Max(Array.FindLastIndex(GraphicsLevels, level => level <= Quality.BattleGraphicsLevel), 0)];
        m_levelsList.Changed = OnGraphicsQualityLevelChange;
    }

    /// <summary>
    /// Finds the level by the position of the chosen text. IndexOf stops at the first match, so the
    /// texts of the levels must differ from each other.
    /// </summary>
    private void OnGraphicsQualityLevelChange() =>
        ChangeQuality(quality => quality.BattleGraphicsLevel = GraphicsLevels[m_levelsList.Items.IndexOf(m_levelsList.Value)]);
}

public sealed class GUIMainSettingsCentralPanelConrols : GUIMainSettingsCheckboxPanel
{
    private const int CameraRotationText = 154;

    [FromTemplate] private GUIMainCheckboxText m_cameraRotationCheckbox = null!;

    /// <summary>
    /// A single box, so binding it is all there is to refresh.
    /// </summary>
    public override void OnLocalizationChange() => Bind(m_cameraRotationCheckbox, CameraRotationText, Quality.CameraRotation, CameraRotationClick);

    private static void CameraRotationClick(bool isOn) => ChangeQuality(quality => quality.CameraRotation = isOn);
}

public sealed class GUIMainSettingsCentralPanelPush : GUIMainSettingsCheckboxPanel
{
    private const int HeaderText = 147, UpgradesText = 148, MessagesText = 149, LotteryText = 150, PromotionsText = 151, RemindersText = 152;

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private GUIMainCheckboxText m_pushUpgradeCheckbox = null!, m_pushMessagesCheckbox = null!, m_pushLotteryCheckbox = null!;
    [FromTemplate] private GUIMainCheckboxText m_pushPromoCheckbox = null!, m_pushRegularCheckbox = null!;

    /// <summary>
    /// Four boxes read Quality, which the client keeps. The messages box reads PushParameters, so
    /// its value is as fresh as that object.
    /// </summary>
    public override void OnLocalizationChange()
    {
        m_header.Text = Texts.Get(HeaderText);
        Bind(m_pushUpgradeCheckbox, UpgradesText, Quality.PushUpgrade, PushUpgradeClick);
        Bind(m_pushLotteryCheckbox, LotteryText, Quality.PushLottery, PushLotteryClick);
        Bind(m_pushPromoCheckbox, PromotionsText, Quality.PushPromo, PushPromoClick);
        Bind(m_pushRegularCheckbox, RemindersText, Quality.PushRegular, PushRegularClick);
        Bind(m_pushMessagesCheckbox, MessagesText, ClientMainContext.PushParameters.AllChatPush, PushMessagesClick);
    }

    private static void PushUpgradeClick(bool isOn) => ChangeQuality(quality => quality.PushUpgrade = isOn);

    private static void PushLotteryClick(bool isOn) => ChangeQuality(quality => quality.PushLottery = isOn);

    private static void PushPromoClick(bool isOn) => ChangeQuality(quality => quality.PushPromo = isOn);

    private static void PushRegularClick(bool isOn) => ChangeQuality(quality => quality.PushRegular = isOn);

    /// <summary>This one is the server's to keep.</summary>
    private static void PushMessagesClick(bool isOn)
    {
        // Stops a call that brings no change, such as true on true, from sending a needless
        // message.
        if (isOn == ClientMainContext.PushParameters.AllChatPush)
            return;
        // The local copy changes at once, without waiting for an answer, so that a rebinding of
        // the box shows the new choice.
        ClientMainContext.PushParameters.AllChatPush = isOn;
        MainUI.Send(new PushSwitcher { PushType = PushParameters.ALL_CHAT, Checked = isOn });
    }
}
