namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>Posts a JSON text, once, and hands on the answer or the text of the failure.</summary>
public class CSHttPPostData(string url, string postdata, Action<string>? suc, Action<string>? fail) : CSAbstractCallbackState
{
    private readonly EasyHttpPost m_post = new();

    public override string StateToString() => nameof(CSHttPPostData);

    public override void OnStart() => m_post.Init(url, postdata, (text, _) => Finish(suc, text), (error, _) => Finish(fail, error));

    public override void OnEnd() => m_post.Dispose();

    public override void Update() => m_post.Update();

    private void Finish(Action<string>? callback, string text)
    {
        callback.SCSafeInvoke(text);
        Close();
    }
}
