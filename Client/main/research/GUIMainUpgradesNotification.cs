/*
 * Shows one finished research level at a time in a popup that Fill writes from the level and its
 * owner. Both buttons close it through CloseActive, which hands back the level, so OnOkClick can
 * still find the way to it.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>Tells of a research that is done, and leads to it. It answers nothing: the server doesn't wait.</summary>
public sealed class GUIMainUpgradesNotification : GUIPopupWindow<UpgradeLevel>
{
    private const int ShowText = 864;

    [FromTemplate] private UILabel m_upgradeName = null!, m_buttonCaption = null!, m_desc = null!;
    [FromTemplate] private UISprite m_sprite = null!;

    public void Show(UpgradeLevel level) => Push(level);

    protected override void Fill(UpgradeLevel level)
    {
        VyrVibro.Event(VyrVibroEventType.NotifySuccess);
        // The level must belong to a known upgrade, as the result is used without a null check.
        var owner = UpgradesHelper.OwnerOf(UpgradesHelper.FindUpgrade(level)!);
        m_upgradeName.Text = $"{UpgradesHelper.NameOf(owner)}: {Texts.Expand(level.Name)}";
        (m_desc.Text, m_sprite.SpriteName, m_buttonCaption.Text) = (Texts.Expand(level.Desc), UpgradesHelper.IconOf(owner), Texts.Get(ShowText));
    }

    private void OnOkClick()
    {
        // The popup closes even when no location is found; only the jump is left out.
        if (UpgradesHelper.GetUpgradeLocation(CloseActive()) is { } place)
            GUIMainWindowHelper.SelectMainMenu(place);
    }

    private void OnCancelClick() => CloseActive();
}
