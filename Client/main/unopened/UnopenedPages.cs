using System.Text.Json.Nodes;

// Pages whose tabs are closed, so that none of them is ever made: only what the frame and the answers would tell them.
namespace com.stonecrow.vyr.scenes.main.gui;

public sealed class GUIMainMailWindow : GUIMainAbstractWindow;
