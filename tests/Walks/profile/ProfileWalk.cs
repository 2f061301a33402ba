namespace Walks;

/// <summary>A player makes his profile his own: name, signature, head and skills.</summary>
internal sealed class ProfileWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Click("ProfileInfo/head");
        WaitForText("Commander 1");
        Pass(0.5f);
        Picture("overview");
        ClickText("Battle data");
        Pass(0.5f);
        Picture("battle-data");
        ClickText("Achievements");
        Pass(0.5f);
        Picture("achievements");
        ClickText("Honours");
        Pass(0.5f);
        Picture("medals");
        ClickText("The other side");
        Pass(0.5f);
        Picture("other-side");
    }
}
