namespace Pelvane.Gloamvale;

public static partial class GamePad
{
    /// <summary>What presses one of the game's buttons.</summary>
    /// <param name="Pad">Any of these controls of a gamepad.</param>
    /// <param name="Keys">Any of these keys.</param>
    public sealed record PlayerAction(GamepadButtons Pad, params Key[] Keys)
    {
        public bool IsDown => IsPadDown || IsKeyDown;

        /// <summary>A second key counts by itself. A gamepad doesn't, since some programs press keys for its buttons.</summary>
        public bool WasPressed => IsDown && (!WasDown || (!IsPadDown && Array.Exists(Keys, Input.WasPressed)));

        public bool WasReleased => !IsDown && WasDown;

        /// <summary>How far the button is pressed, from 0 to 1; a stick gives values between.</summary>
        public float Value => IsKeyDown ? 1 : AcceptsGamepads ? Input.GetValue(Pad) : 0;

        private bool IsPadDown => AcceptsGamepads && Input.IsDown(Pad);

        /// <summary>A player who writes presses no buttons.</summary>
        private bool IsKeyDown => !World.Current.Events.IsTyping && Array.Exists(Keys, Input.IsDown);

        private bool WasDown =>
            (AcceptsGamepads && (Input.WasReleased(Pad) || (Input.IsDown(Pad) && !Input.WasPressed(Pad))))
            || Array.Exists(Keys, static key => Input.WasReleased(key) || (Input.IsDown(key) && !Input.WasPressed(key)));
    }
}
