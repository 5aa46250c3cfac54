namespace Pelvane.Gloamvale;

public static partial class GamePad
{
    /// <summary>Buttons of menus and windows, by the letters of a common gamepad.</summary>
    public enum ButtonType
    {
        B = 0,
        A = 1,
        Y = 2,
        X = 3,
        LB = 4,
        RB = 5,
        Back = 6,
        Start = 7,
        LT = 8,
        RT = 9,
        LS = 10,
        RS = 11,
        Cancel = B,
        Ok = A,
        Sort = X,
        DramaAllSkip = Start,
    }
}
