/*
 * A row of buttons in a TMSWindow; the array is kept by reference, so later changes to it show
 * here.
 */
namespace com.stonecrow.vyr.entities.tms;

public partial class TMSBlockButtons : TMSBlock
{
    public TMSBlockButtons()
    {
    }

    public TMSBlockButtons(TMSButton[] buttons)
    {
        Buttons = buttons;
    }

    public override int EntityType => EntityTypes.TMS_BLOCK_BUTTONS;

    public TMSButton[] Buttons { get; set; }
}
