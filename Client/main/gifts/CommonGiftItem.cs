namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A good with its quality, picture and count. A click tells what it is.</summary>
public sealed class CommonGiftItem : SceneComponent
{
    [FromTemplate] private UISprite m_showIcon = null!;
    [FromTemplate] private UILabel m_countLabel = null!;
    [FromTemplate(Optional = true)] private UISprite? m_quality;
    [FromTemplate(Optional = true)] private UILabel? m_name;
    [FromTemplate(Optional = true)] private SceneObject? m_lock, m_tick, m_useBtn;

    private Action<int>? m_use;

    public int GoodsId { get; private set; }

    /// <param name="use">Gives the cell a button that hands the good over.</param>
    public void Init(int goodsId, int count, Action<int>? use = null)
    {
        (GoodsId, m_use) = (goodsId, use);
        var product = BackpackUtil.GetProductMetaById(goodsId);
        BackpackUtil.SetIconQuality(m_quality, product?.quality ?? 0);
        m_showIcon.SpriteName = product?.icon ?? "";
        m_countLabel.Text = count > 1 ? $"{count}" : "";
        if (m_name != null)
            m_name.Text = BackpackUtil.GetProductName(goodsId);
        if (m_useBtn != null)
            m_useBtn.SetActive(use != null);
        SetState(isLocked: false, isTaken: false);
    }

    public void SetState(bool isLocked, bool isTaken)
    {
        if (m_lock != null)
            m_lock.SetActive(isLocked);
        if (m_tick != null)
            m_tick.SetActive(isTaken);
    }

    public void OnUseBtnClick() => m_use?.Invoke(GoodsId);

    private void OnClick() => MainUI.Screen.ActiveBoxInfo.ShowBoxInfo($"{GoodsId}", PosType.Up);
}
