using com.stonecrow.common.network;
using com.stonecrow.ember.network;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.gui;

namespace com.stonecrow.vyr.scenes.main;

/// <summary>What the screens between the battles share. So far it only holds what a session needs.</summary>
public static partial class ClientMainContext
{
    /// <summary>The session's connection; null before the logon.</summary>
    public static Network? Network { get; set; }

    public static AbstractClientNetworkConnector? NetworkConnector { get; set; }

    public static MainScreen? Screen { get; set; }

    public static PremiumConfiguration? PremiumConfiguration { get; set; }

    public static SaleUserConfiguration? SaleConfiguration { get; set; }

    public static List<LocaleLanguage>? ChatLanguages { get; set; }
}

/// <summary>The root of the main scene.</summary>
public partial class MainScreen : SceneComponent
{
    public MessageWaiter MessageWaiter { get; set; } = null!;

    public GUIWaitingWindow WaitingWindow { get; set; } = null!;

    public GUIDialogWindow DialogWindow { get; set; } = null!;
}
