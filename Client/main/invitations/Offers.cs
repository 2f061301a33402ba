/*
 * Asks the player to confirm before an invitation is sent. Begin hands ShowOffer the texts and a
 * callback; on OK the dialog closes and the callback leads to the matching wait window, which
 * sends the request itself. Cancelling sends nothing and may lead back to the choice of battle.
 */
namespace com.stonecrow.vyr.client.gui.managedwindow;

/// <summary>Asks whether the invitation shall really go out.</summary>
public abstract class GUIMainBattleOffer : GUIMainInvitationCard<PublicProfile>
{
    protected const int InviteText = 2116;

    protected bool m_returnToBattleSelect = true;

    protected void ShowOffer(PublicProfile guest, int titleId, string text, Action invite)
    {
        m_okButton.SetText(0, Texts.Get(InviteText));
        ShowCard(guest, titleId, text, OnOkClick, OnCancelClick);

        void OnOkClick()
        {
            End();
            invite();
        }

        void OnCancelClick()
        {
            End();
            if (m_returnToBattleSelect)
                MainUI.Screen.CustomBattleSelectType.Show(guest);
        }
    }
}

public sealed class GUIMainTrainingBattleDialog : GUIMainBattleOffer
{
    [FromTemplate] private GUIMainTrainingChoices m_choices = null!;

    protected override void Begin(PublicProfile guest)
    {
        m_choices.Offer();
        ShowOffer(guest, TrainingTitle, Texts.Get(615), () =>
        {
            // Read at the click and before WithBundles takes over, so the wait window gets the
            // choices as they stood then.
            var battle = m_choices.For(guest);
            MainUI.WithBundles(() => MainUI.Screen.TrainingBattleWaitAnswer.Show(battle));
        });
    }
}

public sealed class GUIMainSkirmishBattleDialog : GUIMainBattleOffer
{
    public IGUIManagedWindowHandle? Show(PublicProfile profile, bool returnToBattleSelect)
    {
        // Set before the window is shown, and kept afterwards: a later call of the one-argument
        // Show reuses the last value.
        m_returnToBattleSelect = returnToBattleSelect;
        return Show(profile);
    }

    protected override void Begin(PublicProfile guest) =>
        ShowOffer(guest, SkirmishTitle, Texts.Format(2109, MainUI.NameOf(guest)), () => MainUI.Screen.SkirmishBattleWaitAnswer.Show(guest));
}

public sealed class GUIMain2X2BattleDialog : GUIMainBattleOffer
{
    protected override void Begin(PublicProfile guest) => ShowOffer(guest, PairTitle, Texts.Get(2250), () => MainUI.Screen.Ww2X2BattleWaitAnswer.Show(guest));
}
