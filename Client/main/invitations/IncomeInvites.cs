/*
 * Shows invitations from other players and sends the answer back. Begin in each concrete window
 * calls ShowInvite, which fills the card, ties the buttons to the answer and listens for the
 * sender's withdrawal; then it starts waiting for what follows a yes. Training and skirmish wait
 * for a battle, the pair invitation for its confirmation, which opens the 2x2 search. The
 * listeners added on the way last until the window closes.
 */
namespace com.stonecrow.vyr.client.gui.managedwindow;

/// <summary>Somebody's invitation: accept, decline, or hear no more of them. After a yes it stays until the server goes on.</summary>
public abstract class GUIMainIncomeInvite<TInvite> : GUIMainInvitationCard<TInvite>
    where TInvite : Message
{
    private const int IgnoreQuestionText = 816, IgnoredText = 877, DeclineText = 30276;

    /// <summary>
    /// TWithdrawal can't be inferred from the arguments, so each caller names it. A null noticeType
    /// means that a refusal leaves no entry in NoticeUtils, as for training battles.
    /// </summary>
    protected void ShowInvite<TWithdrawal>(PublicProfile sender, int titleId, string text, Action<bool> answer, InviteFightType? noticeType)
        where TWithdrawal : Message, new()
    {
        m_cancelButton.SetText(0, Texts.Get(DeclineText));
        ShowCard(sender, titleId, text, OnOkClick, OnCancelClick, () => OnIgnoreClick(sender));
        m_listeners.Add<TWithdrawal>(_ => EndWithWarning(Texts.Format(EndedText, MainUI.NameOf(sender))));

        void OnOkClick()
        {
            // The close button isn't hidden with the others: it still runs OnCancelClick, so a
            // player who has accepted can send a no and leave.
            m_okButton.ShowHidden();
            m_cancelButton.ShowHidden();
            m_buttonIgnore.ShowHidden();
            answer(true);
        }

        void OnCancelClick()
        {
            answer(false);
            End();
            if (noticeType is { } type)
                NoticeUtils.AddMailNotices(sender, sender.Id, type, IgnoreType.Refuse, sender.Name, sender.Avatar.Head.Atlas, sender.Avatar.Head.Name);
        }
    }

    /// <summary>
    /// No refusal goes out through answer here. The window stays open behind the question and
    /// closes only once the server confirms, so a failed request leaves the invitation open to an
    /// answer.
    /// </summary>
    private void OnIgnoreClick(PublicProfile sender) =>
        MainUI.Confirm(Texts.Format(IgnoreQuestionText, MainUI.NameOf(sender)), () => MainUI.Ask<PrivateChatIgnoreAnswer>(
            new PrivateChatIgnoreRequest { Participant = sender }, MainUI.OptionalWithRing, OnMessageChatIgnoreAnswerReceived));

    private void OnMessageChatIgnoreAnswerReceived(PrivateChatIgnoreAnswer answer)
    {
        if (!answer.Confirm)
        {
            SCDebug.Error($"Can't ignore this person (status = {DebugMessageHelper.ConfirmationStatusToString(answer)})");
            return;
        }
        End();
        MainUI.Screen.Chats.Forget(answer.Participant);
        MainUIEventHelper.InfoFeed.AddMessageFmt(
            IgnoredText, InfoFeedIconNames.X, InfoFeedIconColors.White, FeedbackNotificatorHelper.IFMain, answer.Participant.Name);
    }
}

public sealed class GUIMainTrainingBattleIncomeInvite : GUIMainIncomeInvite<TrainingBattleInvite>
{
    [FromTemplate] private GUIMainTrainingChoices m_choices = null!;

    public static void SendConfirmRequest(bool confirm) => MainUI.Send(new TrainingBattleConfirmRequest { Confirm = confirm });

    protected override void Begin(TrainingBattleInvite invite)
    {
        m_choices.Show(invite);
        ShowInvite<TrainingBattleCancel>(invite.Profile, TrainingTitle, Texts.Get(615), SendConfirmRequest, null);
        AwaitBattle();
    }
}

public sealed class GUIMainSkirmishBattleIncomeInvite : GUIMainIncomeInvite<SkirmishBattleInvite>
{
    public static void SendConfirmRequest(bool confirm) => MainUI.Send(new SkirmishBattleConfirmRequest { Confirm = confirm });

    protected override void Begin(SkirmishBattleInvite invite)
    {
        ShowInvite<SkirmishBattleCancel>(invite.Profile, SkirmishTitle, Texts.Format(2110, MainUI.NameOf(invite.Profile)), SendConfirmRequest, InviteFightType.Cooper);
        AwaitBattle();
    }
}

public sealed class GUIMain2X2BattleIncomeInvite : GUIMainIncomeInvite<WorldWar2x2Invite>
{
    public static void SendConfirmRequest(bool confirm) => MainUI.Send(new WorldWar2x2ConfirmRequest { Confirm = confirm });

    protected override void Begin(WorldWar2x2Invite invite)
    {
        ShowInvite<WorldWar2x2Cancel>(invite.Profile, PairTitle, Texts.Get(2251), SendConfirmRequest, InviteFightType.World2V2);
        // No battle starts from here: WorldWar2x2Confirm closes the window and opens the search
        // with the inviter as partner.
        AwaitPair(invite.Profile);
    }
}
