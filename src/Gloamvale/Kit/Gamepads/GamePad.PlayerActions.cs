using System.Diagnostics.CodeAnalysis;

namespace Pelvane.Gloamvale;

public static partial class GamePad
{
    /// <summary>What presses each of the game's buttons. The order is the one in which they are told.</summary>
    public sealed partial class PlayerActions
    {
        private const GamepadButtons Bottom = GamepadButtons.South;
        private const GamepadButtons Right = GamepadButtons.East;
        private const GamepadButtons Left = GamepadButtons.West;
        private const GamepadButtons Top = GamepadButtons.North;

        private static readonly OrderedDictionary<ButtonBase, PlayerAction> Defaults = new()
        {
            [new InGameButton(InGameButtonType.InGameAttack)] = new(Bottom, Key.X),
            [new InGameButton(InGameButtonType.InGameDash)] = new(Right, Key.C),
            [new InGameButton(InGameButtonType.InGameItem)] = new(Left, Key.B),
            [new InGameButton(InGameButtonType.InGameTurn)] = new(Top, Key.Shift),
            [new InGameButton(InGameButtonType.InGameShoot)] = new(GamepadButtons.LeftShoulder, Key.Space),
            [new InGameButton(InGameButtonType.InGameSkew)] = new(GamepadButtons.RightShoulder, Key.Control),
            [new InGameButton(InGameButtonType.InGameMap)] = new(GamepadButtons.Select, Key.Digit1),
            [new InGameButton(InGameButtonType.InGameMenu)] = new(GamepadButtons.Start, Key.M),
            [new InGameButton(InGameButtonType.InGameCrystal)] = new(GamepadButtons.RightTrigger, Key.Digit2),
            [new InGameButton(InGameButtonType.InGameStep)] = new(GamepadButtons.LeftTrigger, Key.V),
            [new InGameButton(InGameButtonType.InGameSearch)] = new(GamepadButtons.RightStick, Key.F),
            [new MenuButton(ButtonType.A)] = new(Bottom, Key.X, Key.Enter),
            [new MenuButton(ButtonType.B)] = new(Right, Key.C),
            [new MenuButton(ButtonType.X)] = new(Left, Key.V),
            [new MenuButton(ButtonType.Y)] = new(Top, Key.B),
            [new MenuButton(ButtonType.LB)] = new(GamepadButtons.LeftShoulder, Key.Digit1),
            [new MenuButton(ButtonType.RB)] = new(GamepadButtons.RightShoulder, Key.Digit2),
            [new MenuButton(ButtonType.Start)] = new(GamepadButtons.Start, Key.M),
            [new MenuButton(ButtonType.RT)] = new(GamepadButtons.RightTrigger, Key.Space),
            [new DPadButton(DPadButtonType.Up)] = new(GamepadButtons.Up | GamepadButtons.LeftStickUp, Key.Up, Key.W),
            [new DPadButton(DPadButtonType.Right)] = new(GamepadButtons.Right | GamepadButtons.LeftStickRight, Key.Right, Key.D),
            [new DPadButton(DPadButtonType.Down)] = new(GamepadButtons.Down | GamepadButtons.LeftStickDown, Key.Down, Key.S),
            [new DPadButton(DPadButtonType.Left)] = new(GamepadButtons.Left | GamepadButtons.LeftStickLeft, Key.Left, Key.A),
        };

        private readonly OrderedDictionary<ButtonBase, PlayerAction> _playerActions = new(Defaults);

        /// <summary>Whether the buttons of the dungeon do anything.</summary>
        public bool InGameEnabled { get; set; } = true;

        public bool GetAnyButtonDown => _playerActions.Values.Any(static action => action.WasPressed);

        public static ButtonBase[] GetAllButtonTypes() => [.. Defaults.Keys];

        public bool TryGetPlayerAction(ButtonBase button, [MaybeNullWhen(false)] out PlayerAction action)
        {
            action = null;
            return (InGameEnabled || button is not InGameButton) && _playerActions.TryGetValue(button, out action);
        }

        public float GetValue(ButtonBase button) => TryGetPlayerAction(button, out var action) ? action.Value : 0;

        /// <summary>Exchanges the lower with the right face button and the left with the upper one, or restores all bindings.</summary>
        public void SwapButtons(bool isSwap)
        {
            // From the defaults, so that a second swap doesn't undo the first.
            foreach (var (button, action) in Defaults)
            {
                if (button is MenuButton { Type: ButtonType.A or ButtonType.B or ButtonType.X or ButtonType.Y }
                    or InGameButton { Type: InGameButtonType.InGameAttack or InGameButtonType.InGameDash or InGameButtonType.InGameItem or InGameButtonType.InGameTurn })
                {
                    _playerActions[button] = isSwap ? action with { Pad = Exchange(action.Pad) } : action;
                }
            }
        }

        private static GamepadButtons Exchange(GamepadButtons button) => button switch
        {
            Bottom => Right,
            Right => Bottom,
            Left => Top,
            Top => Left,
            _ => button,
        };
    }
}
