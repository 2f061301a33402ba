namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>What a player can do at once with a good that he has received.</summary>
public enum CommonRewardType { Normal, SkillCard, FactoryChangeCard, Gift }

/// <summary>A good with its quality, picture and count. A click tells what it is.</summary>
public sealed class CommonGiftItem : SceneComponent
{
    [FromTemplate] private UISprite m_showIcon = null!;
    [FromTemplate] private UILabel m_countLabel = null!;
    [FromTemplate(Optional = true)] private UISprite? m_quality;
    [FromTemplate(Optional = true)] private UILabel? m_name, m_useBtnTxt;
    [FromTemplate(Optional = true)] private SceneObject? m_lock, m_tick, m_flagExtra, m_useBtn;
    [FromTemplate] private string m_UnlockTxt = "前往解锁", m_UseTxt = "立即使用";

    private Action<string, CommonRewardType>? m_useBtnClickCb;
    private CommonRewardType m_RewardType;

    public int GoodsId { get; private set; }

    /// <summary>Shows a list of goods, as tables and the server write it, in places that stand ready.</summary>
    public static void ShowAll(CommonGiftItem[] places, string rewards)
    {
        var goods = RewardMeta.ParseList(rewards);
        foreach (var (index, place) in places.Index())
        {
            place.SetActive(index < goods.Count);
            if (index < goods.Count)
                place.Init(goods[index].id, goods[index].count);
        }
    }

    public void Init(int goodsId, int count, bool extra = false) => Init($"{goodsId}", count, extra, null, CommonRewardType.Normal);

    /// <param name="extra">Marks what came on top of the usual.</param>
    /// <param name="use">Called with the good and its type by the cell's button, which a normal good doesn't have.</param>
    public void Init(string goodsId, int count, bool extra, Action<string, CommonRewardType>? use, CommonRewardType type)
    {
        (GoodsId, m_useBtnClickCb, m_RewardType) = (int.Parse(goodsId), use, type);
        var product = BackpackUtil.GetProductMetaById(goodsId);
        BackpackUtil.SetIconQuality(m_quality, product?.quality ?? 0);
        m_showIcon.SpriteName = product?.icon ?? "";
        m_countLabel.Text = count > 1 ? $"{count}" : "";
        if (m_name != null)
            m_name.Text = BackpackUtil.GetProductName(GoodsId);
        if (m_flagExtra != null)
            m_flagExtra.SetActive(extra);
        UpdateUseBtn();
        SetState(isLocked: false, isTaken: false);
    }

    public void SetState(bool isLocked, bool isTaken)
    {
        if (m_lock != null)
            m_lock.SetActive(isLocked);
        if (m_tick != null)
            m_tick.SetActive(isTaken);
    }

    public void OnUseBtnClick() => m_useBtnClickCb?.Invoke($"{GoodsId}", m_RewardType);

    private void UpdateUseBtn()
    {
        if (m_useBtn == null)
            return;
        m_useBtn.SetActive(m_RewardType != CommonRewardType.Normal);
        m_useBtnTxt!.Text = FixedTexts.Get(GetUseBtnTxt());
    }

    private string GetUseBtnTxt() => m_RewardType == CommonRewardType.Gift ? m_UseTxt : m_UnlockTxt;

    private void OnClick() => MainUI.Screen.ActiveBoxInfo.ShowBoxInfo($"{GoodsId}", PosType.Up);
}
