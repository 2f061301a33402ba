/*
 * Carries an invitation from the request to its outcome. Begin describes the guest, then Invite
 * locks both buttons and sends the request; the server's answer unlocks them and, if it is a no,
 * closes the window with a reason. Listeners for the battle or the pair and for a refusal cover
 * what comes later. A refusal, a withdrawal that the server confirms and, where a battle is
 * awaited, a missing battle service set the shared time in LastTrainingBattleCancel.
 */
namespace com.stonecrow.vyr.client.gui.managedwindow;

/// <summary>Sends an invitation and waits for what comes of it. It can be withdrawn once the server has taken it.</summary>
public abstract class GUIMainWaitAnswer<TData> : GUIMainInvitationWindow<TData>
    where TData : class
{
    protected const int NotInvitedText = 846, TooOldText = 1986, RefusedText = 844;
    private const int WaitingText = 840, CancelText = 665;

    [FromTemplate] private GUIMainActionButton m_cancelButton = null!, m_closeButton = null!;
    [FromTemplate] private UILabel m_comment = null!;

    /// <summary>Nobody can be invited for a minute from now.</summary>
    protected static void Pause() => ClientMainContext.LastTrainingBattleCancel = Utils.ServerDateTimeNow;

    protected void Describe(PublicProfile guest, int titleId, int commentId)
    {
        MainUI.Caption((m_header, titleId), (m_comment, commentId));
        m_text.Text = Texts.Format(WaitingText, MainUI.NameOf(guest));
        m_cancelButton.SetText(0, Texts.Get(CancelText));
    }

    /// <summary>
    /// The type arguments name the answer to the request, the withdrawal and the answer to that.
    /// reasonOf is called only for an unconfirmed answer, with its status, and such a rejection
    /// starts no pause.
    /// </summary>
    protected void Invite<TAnswer, TCancel, TCancelAnswer>(Message request, Func<int, string> reasonOf)
        where TAnswer : ConfirmationMessage, new()
        where TCancel : Message, new()
        where TCancelAnswer : ConfirmationMessage, new()
    {
        Lock();
        MainUI.Ask<TAnswer>(request, MessageWaiterOptions.None, answer =>
        {
            m_cancelButton.Show(OnCancelClick<TCancel, TCancelAnswer>);
            m_closeButton.Show(OnCancelClick<TCancel, TCancelAnswer>);
            if (!answer.Confirm)
                EndWithWarning(reasonOf(answer.Status));
        });
    }

    protected void AwaitRefusal<TRefusal>(string text, Action? onRefused = null)
        where TRefusal : Message, new() =>
        m_listeners.Add<TRefusal>(_ =>
        {
            // The pause applies whatever the kind of invitation was, since it is one shared time,
            // which TrainingInvitation.Begin reads. onRefused runs last, after the window has been
            // told to close.
            Pause();
            EndWithWarning(text);
            onRefused?.Invoke();
        });

    private void Lock()
    {
        m_cancelButton.ShowHidden();
        m_closeButton.ShowHidden();
    }

    /// <summary>When it comes too late, the window goes on waiting for the battle.</summary>
    private void OnCancelClick<TCancel, TAnswer>()
        where TCancel : Message, new()
        where TAnswer : ConfirmationMessage, new()
    {
        Lock();
        MainUI.Ask<TAnswer>(new TCancel(), MessageWaiterOptions.None, answer =>
        {
            // The buttons stay locked, as only the answer in Invite shows them again; the
            // listeners run on and decide how the window ends.
            if (!answer.Confirm)
                return;
            Pause();
            End();
        });
    }
}

public sealed class GUIMainTrainingBattleWaitAnswer : GUIMainWaitAnswer<TrainingBattleWindowParams>
{
    protected override void Begin(TrainingBattleWindowParams battle)
    {
        var guest = battle.Profile;
        // The lists are only indexed for a chosen map: BattleType 1 and Map 2 give the third
        // mission under 1, while Map -1 sends null and leaves the choice open.
        var mission = battle.Map < 0 ? null : ClientMainContext.SkirmishUserConfiguration.TrainingMissionsByType[battle.BattleType][battle.Map];
        Describe(guest, TrainingTitle, 842);
        Invite<TrainingBattleInviteAnswer, TrainingBattleCancelRequest, TrainingBattleCancelAnswer>(
            new TrainingBattleInviteRequest { Profile = guest, MissionType = battle.BattleType, BoostPreset = battle.Boosts, Mission = mission },
            _ => Texts.Format(NotInvitedText, MainUI.NameOf(guest)));
        // Pause runs before the window closes if no battle service is available, so that too
        // delays the next training invitation.
        AwaitBattle(Pause);
        AwaitRefusal<TrainingBattleRefuse>(Texts.Format(RefusedText, MainUI.NameOf(guest)));
    }
}

public sealed class GUIMainSkirmishBattleWaitAnswer : GUIMainWaitAnswer<PublicProfile>
{
    private const int NotTodayText = 2106;

    protected override void Begin(PublicProfile guest)
    {
        Describe(guest, SkirmishTitle, 2115);
        Invite<SkirmishBattleInviteAnswer, SkirmishBattleCancelRequest, SkirmishBattleCancelAnswer>(
            new SkirmishBattleInviteRequest { Profile = guest }, status => Texts.Format(ReasonOf(status), MainUI.NameOf(guest)));
        AwaitBattle(Pause);
        // Besides the general pause, a refusal starts the 60 seconds for this guest alone.
        AwaitRefusal<SkirmishBattleRefuse>(Texts.Format(RefusedText, MainUI.NameOf(guest)), () => GUICooperativeCdUtil.CreateInviteCd(guest.Id));
    }

    private static int ReasonOf(int status) => status switch
    {
        SkirmishBattleInviteAnswer.STATUS_CANT_INVITE_TODAY or SkirmishBattleInviteAnswer.STATUS_CANT_RECEIVE_TODAY => NotTodayText,
        SkirmishBattleInviteAnswer.STATUS_RECEIVER_TOO_OLD => TooOldText,
        _ => NotInvitedText,
    };
}

public sealed class GUIMain2X2BattleWaitAnswer : GUIMainWaitAnswer<PublicProfile>
{
    protected override void Begin(PublicProfile guest)
    {
        Describe(guest, PairTitle, 2243);
        Invite<WorldWar2x2InviteAnswer, WorldWar2x2CancelRequest, WorldWar2x2CancelAnswer>(
            new WorldWar2x2InviteRequest { Profile = guest },
            status => Texts.Format(status == WorldWar2x2InviteAnswer.STATUS_RECEIVER_TOO_OLD ? TooOldText : NotInvitedText, MainUI.NameOf(guest)));
        AwaitPair(guest);
        // Here the no arrives as WorldWar2x2Cancel, the same message by which the guest's window
        // learns of a withdrawal.
        AwaitRefusal<WorldWar2x2Cancel>(Texts.Format(EndedText, MainUI.NameOf(guest)), () => GUIWorldWar2V2CdUtil.CreateInviteCd(guest.Id));
    }
}
