/*
 * Tests how a guest's social identity is bound to the profile, with the server's answer dispatched
 * by hand. The constructor builds a main screen around the rig's connector and makes the
 * SocialProfileSignIn, whose callback counts how often the view is to be rebuilt. Run starts the
 * request, BindSocialProfileAnswer decides, and in some cases a click in the dialog follows. The
 * outcome is read from ClientContext, the preferences and the connector's noted calls. Much of
 * this state is static, so Dispose clears it.
 */
using com.stonecrow.common.analytics;
using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.gui;
using com.stonecrow.vyr.messages.authorization;
using com.stonecrow.vyr.platform;
using com.stonecrow.vyr.scenes;
using com.stonecrow.vyr.scenes.main;
using com.stonecrow.vyr.social;
using Engine;

namespace Client.Tests.Networking;

[Collection("engine")]
public sealed class SocialSignInTests : IDisposable
{
    private readonly ConnectorRig rig = new();
    private readonly SocialProfileSignIn signIn;
    private int reconstructions;

    public SocialSignInTests()
    {
        new SceneObject("bridge").AddComponent<SDKCtrl>();
        ClientConfiguration.Instance.m_loginType = (int)ePlatform.ePlatform_Guest;
        rig.Run(1);
        ClientContext.ActiveScene = VyrScene.Main;
        var screen = new SceneObject("screen").AddComponent<MainScreen>();
        screen.MessageWaiter = screen.SceneObject.AddComponent<MessageWaiter>();
        screen.MessageWaiter.NetworkConnector = rig.Connector;
        screen.WaitingWindow = rig.Connector.WaitingWindow;
        screen.DialogWindow = rig.Connector.DialogWindow;
        ClientMainContext.Screen = screen;
        signIn = new SocialProfileSignIn(screen, () => reconstructions++);
    }

    public void Dispose()
    {
        SendEventHelper.ClearDeferredEventMessages();
        ClientContext.SocialProfile = null;
        ClientMainContext.Screen = null;
        rig.Dispose();
    }

    /// <summary>
    /// Statuses 0 and 1 keep the identity and rebuild the view. Status 2 with Ok keeps it but
    /// reloads, 3 with Cancel drops it and rebuilds, and 4 drops it and reloads without asking.
    /// </summary>
    [Theory]
    [InlineData(0, null, true, 1, "")]
    [InlineData(1, null, true, 1, "")]
    [InlineData(2, GUIDialogWindowResult.Ok, true, 0, "reload SocialSignOut")]
    [InlineData(3, GUIDialogWindowResult.Cancel, false, 1, "")]
    [InlineData(4, null, false, 0, "reload SocialSignOut")]
    public void The_server_decides_about_the_identity(sbyte status, GUIDialogWindowResult? choice, bool isSignedIn, int shown, string calls)
    {
        signIn.Run(null);
        Assert.Equal(("waiting", true), (rig.Connector.WaitingText, signIn.IsBusy));
        rig.Run(1);
        rig.Network.MessageDispatcher.Dispatch(new BindSocialProfileAnswer { Status = status });
        if (choice is { } result)
            rig.Connector.DialogWindow.ButtonClick(result);

        Assert.Equal(isSignedIn, ClientContext.SocialProfile != null);
        Assert.Equal((shown, calls), (reconstructions, string.Join(' ', rig.Connector.Calls)));
        // The stored platform follows the identity: -1 means that none is kept.
        Assert.Equal(isSignedIn ? (int)SocialPlatformType.Guest : -1, Preferences.GetInt(ClientConfiguration.Instance.PrefKeys.SocialPlatformType));
        // A sign-in serves for one run, even after it has ended.
        Assert.Throws<SCException>(() => signIn.Run(null));
    }

    [Fact]
    public void An_identity_from_the_cache_is_only_dropped()
    {
        signIn.Run(new SCSocialProfileCache(new SocialProfileExt { UserId = "old" }));
        Assert.Equal((false, ""), (signIn.IsBusy, rig.Connector.WaitingText));
        Assert.Null(ClientContext.SocialProfile);
    }
}
