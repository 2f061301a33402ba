/*
 * Offers fixed ticket amounts and hands the chosen one to the platform's SDK. Show opens the
 * window, Fill makes a TopUpItem for each amount, and a click on an item comes back through Buy.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Sells tickets in three amounts. The platform's own dialog asks, and says that no money is charged.</summary>
public sealed class TopUpWindow : GUIPopupWindow<string>
{
    private static readonly (int Tickets, string Price)[] amounts = [(60, "6"), (300, "30"), (680, "68")];

    [FromTemplate] private SceneObject m_amount = null!;

    private CellList<TopUpItem>? m_amounts;

    /// <summary>
    /// The window's base needs some data; Fill ignores it, so an empty text will do.
    /// </summary>
    public void Show() => Push("");

    public void OnCloseClick() => CloseActive();

    public void Buy(int tickets, string price)
    {
        // The window closes before the platform's dialog is called, whatever the player then
        // answers there.
        CloseActive();
        SDKCtrl.Instance!.doPallonPay($"{tickets}", "", price);
    }

    protected override void Fill(string data)
    {
        m_amounts ??= new(m_amount);
        m_amounts.Fill(amounts, (item, amount) => item.Initiate(this, amount.Tickets, amount.Price));
    }
}

public sealed class TopUpItem : SceneComponent
{
    [FromTemplate] private UILabel m_count = null!, m_price = null!;

    private TopUpWindow m_window = null!;
    private int m_tickets;
    /// <summary>
    /// The price without its sign, as Buy passes it on; "6" is kept here while the label shows
    /// "¥6".
    /// </summary>
    private string m_cost = "";

    public void Initiate(TopUpWindow window, int tickets, string price)
    {
        (m_window, m_tickets, m_cost) = (window, tickets, price);
        (m_count.Text, m_price.Text) = ($"{tickets}", "¥" + price);
    }

    public void OnBuyClick() => m_window.Buy(m_tickets, m_cost);
}
