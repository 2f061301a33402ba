namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Premium for a day, a week or a month, and what it is good for.</summary>
public sealed class GUIMainStorePremiumReconstructor : StoreList
{
    private const int HeadText = 1493, ChooseText = 1477, DescriptionText = 1498;

    [FromTemplate] private UILabel m_labelTextHead = null!, m_labelTextHead2 = null!, m_labelTextDescr = null!;

    protected override void OnCreated() => MainUI.Caption((m_labelTextHead, HeadText), (m_labelTextHead2, ChooseText), (m_labelTextDescr, DescriptionText));
}

public sealed class GUIMainStorePremiumItem : StoreCard;
