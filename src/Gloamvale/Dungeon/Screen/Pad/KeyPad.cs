using PvCommon.UI.Controls;

namespace InGame;

/// <summary>The buttons with which a run is played.</summary>
public partial class KeyPad : CommonView;
