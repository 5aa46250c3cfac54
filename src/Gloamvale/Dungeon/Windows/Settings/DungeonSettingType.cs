namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>The settings that can be changed during a run.</summary>
public enum DungeonSettingType
{
    Sound = 0,
    LeftHand = 1,
    Dash = 2,
    DefaultDashType = 3,
    GamePad = 4,
    Swap = 5,
    FastMode = 6,
}
