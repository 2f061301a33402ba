/*
 * Describes a button with the actions tied to it. The three factory methods set the type and the
 * caption together, so prefer them to the open constructor, which accepts any combination.
 */
namespace com.stonecrow.vyr.entities.tms;

public partial class TMSButton : PlainRecord
{
    public const int BUTTON_TYPE_OK = 1;
    public const int BUTTON_TYPE_CANCEL = 2;
    public const int BUTTON_TYPE_LOCALIZED = 3;

    public TMSButton()
    {
    }

    public TMSButton(int uid, int type, string caption, TMSButtonAction[] actions)
    {
        Uid = uid;
        Type = type;
        Caption = caption;
        Actions = actions;
    }

    public int Uid { get; set; }
    public int Type { get; set; }
    public string Caption { get; set; }
    public TMSButtonAction[] Actions { get; set; }

    /// <summary>
    /// Leaves the caption null, so the label has to follow from the type; the same holds for the
    /// cancel button.
    /// </summary>
    public static TMSButton CreateButtonOk(int uid, TMSButtonAction[] actions) =>
        new(uid, BUTTON_TYPE_OK, null, actions);

    public static TMSButton CreateButtonCancel(int uid, TMSButtonAction[] actions) =>
        new(uid, BUTTON_TYPE_CANCEL, null, actions);

    /// <summary>
    /// Of the three factories, this one alone passes a caption.
    /// </summary>
    public static TMSButton CreateButtonLocalized(int uid, string caption, TMSButtonAction[] actions) =>
        new(uid, BUTTON_TYPE_LOCALIZED, caption, actions);
}
