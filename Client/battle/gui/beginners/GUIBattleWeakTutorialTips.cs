/*
 * Puts up bubbles that point out the voice and chat buttons in battles that aren't PvE and have at
 * least three sides. ShowTips decides which are due, and Show builds each from the prefab of
 * GUIBattleWeakTutorialController.Instance, so that controller must have been created first. A
 * bubble closes when its background is clicked, and the voice bubble also when the voice button
 * is.
 */
namespace VYR_Assets.Scenes.Battle.Scripts.GUI.WeakTutorial;

/// <summary>In team battles: a bubble at the voice button once a day, and one at the chat button in the first two.</summary>
public static class GUIBattleWeakTutorialTips
{
    private const int ChatTipRow = 35, VoiceTipRow = 36, FewestSides = 3;

    /// <summary>
    /// Static and never reset, so the chat bubble is tried at most once per run of the program.
    /// </summary>
    private static bool _CHAT_TIPS_SHOWED;
    private static SceneObject? _voiceTips, _chatTips;

    public static void ShowTips()
    {
        if (ClientBattleContext.IsPvE || ClientBattleContext.Sides.Count < FewestSides)
            return;
        string today = $"game_voice_{GameClock.UtcNow.ToLocalTime():yyyy-MM-dd}";
        // The key carries the local date, so a new day has no mark yet. The mark is saved only if
        // Show made a bubble; with the button absent a later call tries again.
        if (_voiceTips == null && Utils.GetUserLocalData(today, 0) != 1 && (_voiceTips = Show("button_voice", VoiceTipRow, CloseVoiceTips)) != null)
            Utils.SaveUserLocalData(today, 1);
        if (ClientContext.PV2_COUNT > 1 || _CHAT_TIPS_SHOWED)
            return;
        _chatTips = Show("button_chat", ChatTipRow, CloseChatTips);
        _CHAT_TIPS_SHOWED = true;
        ClientContext.PV2_COUNT++;
    }

    public static string? GetConfigText(int id) => ConfigManager.GetGlobalConfigByID(ConvertUtils.IntToStr(id))?.param;

    public static void CloseVoiceTips() => SceneObject.Destroy(_voiceTips);

    public static void CloseChatTips() => SceneObject.Destroy(_chatTips);

    private static SceneObject? Show(string widgetName, int row, Action close)
    {
        if (!ClientBattleContext.TutorialController.GetTutorialWidget(widgetName, false).IsAlive(out var widget))
            return null;
        SceneObject tip = LoomTools.AddChild(widget.Anchor, GUIBattleWeakTutorialController.Instance!.TipsPrefab)!;
        tip.Transform.Find("bg/content")!.GetComponent<UILabel>()!.Text = Texts.Expand(GetConfigText(row));
        PointerListener.Of(tip.Transform.Find("bg")!.SceneObject).Click = _ => close();
        return tip;
    }
}

public class GUIBattleVoiceButton : SceneComponent
{
    public void OnClick() => GUIBattleWeakTutorialTips.CloseVoiceTips();
}
