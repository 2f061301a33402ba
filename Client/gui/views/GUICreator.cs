namespace com.stonecrow.vyr.client.gui;

/// <summary>Puts a copy of each of its templates below its own object.</summary>
public class GUICreator : SceneComponent
{
    [FromTemplate] private SceneObject[] m_templates = [];

    protected override void OnCreated()
    {
        foreach (var template in m_templates)
            LoomTools.AddChild(SceneObject, template);
    }
}

/// <summary>Gives its widget other distances on screens with a notch.</summary>
public class GUIWidgetAnchorsIPhoneXChanger : SceneComponent
{
    [FromTemplate] private int m_left, m_right, m_bottom, m_top;

    protected override void OnCreated()
    {
        if (!IOSUtils.IsNativeIPhoneX)
            return;
        var anchors = GetComponent<UIWidget>()!.Anchors;
        var target = anchors.Left.Target;
        if (target != null && anchors.Right.Target == target && anchors.Bottom.Target == target && anchors.Top.Target == target)
            anchors.Set(target.SceneObject, m_left, m_bottom, m_right, m_top);
        else
            SCDebug.ErrorContext("Unsupported widget anchors", new ClientEventPairList { { CEParamNameS.WidgetName, Name } }, this);
    }
}
