using System.IO;
using System.Text.RegularExpressions;

namespace Walks;

/// <summary>Notices, a test purchase, a phone and a logout from the main screen. No page leads to the last three, so the walk starts them.</summary>
internal sealed class PlatformServicesWalk : Walk
{
    protected override void Play()
    {
        static string Notice(string title, int server) =>
            $$"""{ "Title": "{{title}}", "Content": "About {{title}}", "BeginTime": 0, "EndTime": 4000000000, "ServerIDS": [{{server}}], "ChannelIDS": ["99999"] }""";
        File.WriteAllText(Path.Combine(Server.DataFolder, "notices.json"), $"[{Notice("Welcome", 0)}, {Notice("Elsewhere", 7)}, {Notice("Season", 1)}]");
        StartGame();
        AgreeToPolicy();
        SkipIntro();
        LogInAsGuest();
        ClickText("Season");
        WaitForText("About Season");
        Expect(!Shows("Elsewhere"), "another server's notice isn't shown");
        Pass(3);
        Picture("notices");
        Click("noticeWindow/buttonClose");
        EnterServer();
        ChooseFaction();
        WaitForMainScreen();
        SkipGuide();

        Buy();
        BindPhone();

        File.Delete(Path.Combine(Server.DataFolder, "notices.json"));
        AccountLogout.Run();
        LogInAsGuest();
        EnterServer();
        WaitForMainScreen();
        ExpectEqual("1234567", BindPhoneUtils.m_phone_number, "the phone after a new logon");
    }

    private void Buy()
    {
        SDKCtrl.Instance!.doPallonPay("60", "tickets", "6");
        WaitForText("no money is charged");
        Click("window_dialog/buttonOk");
        WaitUntil("the tickets are there", () => Server.Ask(world => world.Accounts[1].Tickets) == 60);
    }

    private void BindPhone()
    {
        var screen = ClientMainContext.Screen!;
        var window = screen.Build<GUIMainBindPhoneWindow>("bind_phone");
        window.Initiate(screen.WindowManager);
        window.Show();
        Click("phone_input");
        Type("1234567");
        Click("get_code_btn");
        WaitForText("Your code is");
        string code = Regex.Match(string.Concat(Sight.Texts().Select(label => label.Text)), @"Your code is (\d{6})").Groups[1].Value;
        Click("code_input");
        Type(code);
        Picture("phone");
        Click("bind_phone/confirm");
        Click("window_common_dialog/ok");
        WaitUntilGone("bind_phone");
        WaitUntil("the reward is paid", () => Server.Ask(world => world.Accounts[1].HasPhoneReward));
    }
}
