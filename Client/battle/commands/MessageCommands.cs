/*
 * Brings messages from the battle logic to the player: dialogs, feed entries, objectives, timers
 * and added texts, and also passes on UI switches and analytic steps. Initiate turns raw numbers
 * into enums and keeps them; Apply picks the panel or helper that shows them. Whether something
 * appears depends on flags in ClientBattleContext, such as a forced finish, a resumption or a
 * battle task. Some negative string ids are not texts but codes for built-in messages and timers.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>
/// The order counts, because LCDialogShow casts a plain int: 0 is GeneralDialog, 1 PopupDialog, 2
/// InformationFeed. Another number survives the cast and is caught only in Show.
/// </summary>
public enum GUIBattleDialogType { GeneralDialog, PopupDialog, InformationFeed }

/// <summary>
/// Bits that can be combined: 3 is Blink and LongTime together, which FeedOptions turns into Blink
/// and TripleTime.
/// </summary>
[Flags]
public enum GUIBattleDialogFlags { Blink = 1, LongTime = 2 }

public sealed class LCDialogShow : LastCommand, IInitiate<int, int, int, int, int, int, int>
{
    private GUIBattleDialogType m_type;
    private int m_personId, m_stringId, m_headerId;
    private InfoFeedIconColors m_color;
    private InfoFeedIconNames m_icon;
    private GUIBattleDialogFlags m_flags;
    private bool m_withTimer, m_isAfterEnd;

    private GUIInfoFeedOptions FeedOptions => (m_flags.HasFlag(GUIBattleDialogFlags.Blink) ? GUIInfoFeedOptions.Blink : 0)
        | (m_flags.HasFlag(GUIBattleDialogFlags.LongTime) ? GUIInfoFeedOptions.TripleTime : 0);

    public void Initiate(int type, int personId, int stringId, int headerId, int color, int icon, int flags)
    {
        (m_type, m_personId, m_stringId, m_headerId) = ((GUIBattleDialogType)type, personId, stringId, headerId);
        (m_color, m_icon, m_flags) = ((InfoFeedIconColors)color, (InfoFeedIconNames)icon, (GUIBattleDialogFlags)flags);
        // Also settled at Initiate, from the model's own tick. It matters only for a PopupDialog,
        // where Show then calls SaveDataShow in place of Show.
        m_withTimer = BattleStartModeHelper.IsPvP && ClientBattleContext.Battle.GlobalTick < LogicThread.FirstLiveLogicTick;
        // Asked here: by the time it is shown, the model may have run on to an end that came later.
        m_isAfterEnd = ClientBattleContext.IsBattleFinished;
    }

    protected override void Apply()
    {
        if (ClientBattleContext.IsBattleForciblyFinished)
            return;
        // The order of the branches decides. A dialog issued after the end is only logged. A
        // GeneralDialog during a resumption or reproduction just has the layout chosen anew. The
        // rest is shown unless the battle is being resumed or runs fast, so a popup is dropped in
        // a resumption but appears in a reproduction at normal speed.
        if (m_isAfterEnd)
            SCDebug.Error("Dialogue is shown after finishing of the battle", Describe());
        else if (m_type == GUIBattleDialogType.GeneralDialog && (ClientBattleContext.IsResumption || ClientBattleContext.IsBattleReproduction))
            Screen.GUIBattleDispatcher.ActivateLayoutBySelection();
        else if (!ClientBattleContext.IsResumption && !ClientBattleContext.LogicCommandContext.Graphics.IsFastExecution)
            Show();
    }

    private void Show()
    {
        switch (m_type)
        {
            case GUIBattleDialogType.InformationFeed:
                BattleUIEventHelper.ShowInfoMessage(m_stringId, m_icon, m_color, FeedOptions);
                break;
            // Must stand before the plain PopupDialog case, which would otherwise take these
            // dialogs as well.
            case GUIBattleDialogType.PopupDialog when m_withTimer:
                Panels.PopupDialog.SaveDataShow(m_headerId, m_stringId);
                break;
            case GUIBattleDialogType.PopupDialog:
                Panels.PopupDialog.Show(m_headerId, m_stringId, false);
                break;
            case GUIBattleDialogType.GeneralDialog:
                Screen.Layouts.GeneralDialog.ShowDialog(m_personId, m_stringId);
                break;
            // Reached when the int given to Initiate named no type, for example 3.
            default:
                throw new LogicCommandException("Invalid type of dialog", Describe());
        }
    }

    private ClientEventPairList Describe() => new()
    {
        { CEParamNameS.DialogType, m_type }, { CEParamNameI.PersonId, m_personId }, { CEParamNameI.StringId, m_stringId },
        { CEParamNameI.HeaderId, m_headerId }, { CEParamNameI.CurrentTick, ClientBattleContext.CurrentTick },
    };
}

public sealed class LCCommonMessage : LastCommand, IInitiate<int>
{
    /// <summary>
    /// Reserved values of the string id that select a fixed message; Apply takes other values as
    /// text ids.
    /// </summary>
    private const int PlayerControlsFlags = -1, EnemyControlsFlags = -2;

    private int m_stringId;

    public void Initiate(int stringId) => m_stringId = stringId;

    protected override void Apply()
    {
        if (m_stringId == PlayerControlsFlags)
            BattleUIEventHelper.PlayerControlsFlags();
        else if (m_stringId == EnemyControlsFlags)
            BattleUIEventHelper.EnemyControlsFlags();
        else
            BattleUIEventHelper.ShowInfoMessage(m_stringId, InfoFeedIconNames.Menu, InfoFeedIconColors.Yellow, GUIInfoFeedOptions.None);
    }
}

public sealed class LCObjectiveChange : LastCommand, IInitiate<int, int, int, int, bool>
{
    private int m_id, m_stringId;
    private MissionObjectiveType m_type;
    private MissionObjectiveStatus m_state;
    private bool m_isPlaySound;

    /// <summary>
    /// The first match wins. Quick objectives have no sound in any state, and InProgress gives the
    /// same sound for all other types, so the later arms deal only with completed and failed ones.
    /// A pair not listed gives null.
    /// </summary>
    private AudioFile.BattleEvent? Sound => (m_type, m_state) switch
    {
        (MissionObjectiveType.Quick, _) => null,
        (_, MissionObjectiveStatus.InProgress) => AudioFile.BattleEvent.ItemMsgObjNew,
        (MissionObjectiveType.Primary, MissionObjectiveStatus.Completed) => AudioFile.BattleEvent.ItemMsgPrimaryObjComplete,
        (MissionObjectiveType.Primary, MissionObjectiveStatus.Failed) => AudioFile.BattleEvent.ItemMsgPrimaryObjFailed,
        (MissionObjectiveType.Secondary, MissionObjectiveStatus.Completed) => AudioFile.BattleEvent.ItemMsgSecondaryObjComplete,
        (MissionObjectiveType.Secondary, MissionObjectiveStatus.Failed) => AudioFile.BattleEvent.ItemMsgSecondaryObjFailed,
        _ => null,
    };

    public void Initiate(int id, int type, int stringId, int state, bool sound) =>
        (m_id, m_type, m_stringId, m_state, m_isPlaySound) = (id, (MissionObjectiveType)type, stringId, (MissionObjectiveStatus)state, sound);

    protected override void Apply()
    {
        if (m_type == MissionObjectiveType.Quick)
            ShowInShortPanel();
        else
            ShowInFixedPanel();
        // The flag governs vibration and sound alike; the panels above are updated either way.
        if (!m_isPlaySound)
            return;
        // Everything but Failed counts as success here, so a new objective in progress vibrates
        // like a completed one.
        if (m_state == MissionObjectiveStatus.Failed)
            VyrVibro.NotifyError();
        else
            VyrVibro.NotifySuccess();
        // A null Sound skips only the audio: a quick objective still vibrates.
        if (Sound is { } sound && BattleOptimizator.EffectOptimizator.IsSoundEffectEnabled())
            AudioHelper.PlaySound(sound);
    }

    private void ShowInShortPanel()
    {
        // The two panels exclude each other on this flag: quick objectives show outside a battle
        // task, the others only inside one.
        if (ClientBattleContext.IsBattleTask)
            return;
        if (m_state == MissionObjectiveStatus.InProgress)
            Panels.ShortObjectivesPanel.SetQuickObjective(m_stringId);
        else
            Panels.ShortObjectivesPanel.CompleteQuickObjective();
    }

    private void ShowInFixedPanel()
    {
        // Description is read last, once both flags have passed, and must not be null then.
        if (!BattleStartModeHelper.IsServerPvE || !ClientBattleContext.IsBattleTask || ClientBattleContext.Description!.BattleType != BattleTypes.PVE)
            return;
        // InProgress creates the entry under m_id, and a later state finds it by the same id.
        if (m_state == MissionObjectiveStatus.InProgress)
            Panels.FixedObjectivesPanel.CreateObjective(m_id, m_stringId, m_type);
        else
            Panels.FixedObjectivesPanel.ChangeObjectiveStatus(m_id, m_state);
    }
}

public sealed class LCCommonTimerAdd : LastCommand, IInitiate<int, int, sbyte>
{
    /// <summary>The rules' own timers, which they name -1, -2 and so on.</summary>
    private static readonly (int Text, TimerColors Color)[] BuiltIn =
        [(380, TimerColors.Win), (381, TimerColors.Lose), (383, TimerColors.Win), (384, TimerColors.Win)];

    private int m_finishTick, m_stringId;
    private TimerColors m_color;

    /// <summary>
    /// Maps -1 to index 0, -2 to index 1 and so on: -1 gives text 380 in the Win color, and the
    /// color argument is ignored. An id outside the table, such as -5 (index 4) or 500 (index
    /// -501), is kept together with the color passed in.
    /// </summary>
    public void Initiate(int finishTick, int stringId, sbyte color)
    {
        m_finishTick = finishTick;
        (m_stringId, m_color) = BuiltIn.IsValidIndex(-stringId - 1) ? BuiltIn[-stringId - 1] : (stringId, (TimerColors)color);
    }

    protected override void Apply()
    {
        // There is one InfoTimer, so a running timer is stopped and the newest takes its place.
        if (Panels.InfoTimer.IsShowing)
            Panels.InfoTimer.StopShowing();
        Panels.InfoTimer.StartShowing(m_finishTick, Texts.Get(m_stringId), m_color);
    }
}

public sealed class LCCommonTimerRemove : LastCommand
{
    /// <summary>
    /// LCSideDeployMode counts down in the same InfoTimer, so this stops its timer too.
    /// </summary>
    protected override void Apply() => Panels.InfoTimer.StopShowing();
}

public sealed class LCCommonUISwitcher : InstantCommand, IInitiate<BattleUISwitcher>
{
    private BattleUISwitcher m_uiSwitcher = null!;

    public void Initiate(BattleUISwitcher uiSwitcher) => m_uiSwitcher = uiSwitcher;

    protected override void Apply()
    {
        Screen.UISwitcher = m_uiSwitcher;
        // Zero mutes the feed and any other value opens it again, so each switcher replaces the
        // effect of the one before.
        Panels.InfoFeed.IsSuppress = m_uiSwitcher.UIEvents == 0;
    }
}

public sealed class LCAddTestString : InstantCommand, IInitiate<int, string>
{
    private int m_stringId;
    private string m_text = "";

    public void Initiate(int stringId, string text) => (m_stringId, m_text) = (stringId, text);

    protected override void Apply()
    {
        // A text already known under this id is kept, so the command fills gaps but does not
        // overwrite.
        if (!ClientContext.Localization.TryGetString(m_stringId, out _))
            ClientContext.Localization.AddString(m_stringId, m_text);
    }
}

public sealed class LCSendAnalyticStep : LastCommand, IInitiate<int>
{
    private int m_stepId;

    public void Initiate(int stepId) => m_stepId = stepId;

    protected override void Apply()
    {
        // During recording the step becomes a piece of the quest; otherwise the event is sent
        // right away.
        if (ClientBattleContext.TutorialController.IsQuestRecording)
            ClientBattleContext.TutorialController.RecordCommand(new GUIBattleTutorialQuestItemCommandSendAnalyticStep(m_stepId));
        else
            GUIBattleTutorialQuestItemCommandSendAnalyticStep.SendEvent(m_stepId);
    }
}
