namespace com.stonecrow.vyr.client.gui.managedwindow;

/// <summary>Asks whether the invitation shall really go out.</summary>
public abstract class GUIMainBattleOffer : GUIMainInvitationCard<PublicProfile>
{
    protected const int InviteText = 2116;

    protected bool m_returnToBattleSelect = true;

    protected void ShowOffer(PublicProfile guest, int titleId, string text, Action invite)
    {
        m_okButton.SetText(0, MainUI.Text(InviteText));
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
        ShowOffer(guest, TrainingTitle, MainUI.Text(615), () =>
        {
            var battle = m_choices.For(guest);
            MainUI.WithBundles(() => MainUI.Screen.TrainingBattleWaitAnswer.Show(battle));
        });
    }
}

public sealed class GUIMainSkirmishBattleDialog : GUIMainBattleOffer
{
    public IGUIManagedWindowHandle? Show(PublicProfile profile, bool returnToBattleSelect)
    {
        m_returnToBattleSelect = returnToBattleSelect;
        return Show(profile);
    }

    protected override void Begin(PublicProfile guest) =>
        ShowOffer(guest, SkirmishTitle, MainUI.Text(2109, guest.Name), () => MainUI.Screen.SkirmishBattleWaitAnswer.Show(guest));
}

public sealed class GUIMain2X2BattleDialog : GUIMainBattleOffer
{
    protected override void Begin(PublicProfile guest) => ShowOffer(guest, PairTitle, MainUI.Text(2250), () => MainUI.Screen.Ww2X2BattleWaitAnswer.Show(guest));
}
