/*
 * Shows a prize picture on a stage of fixed height, with a description and one golden close button
 * below. The model picks the picture by index and tells how far to enlarge it.
 */
using System.Numerics;

namespace Pelvane.Gloamvale.Pages;

/// <summary>Shows something that the player has won, large.</summary>
public sealed class ImageDialog : DialogBase<ImageDialogModel>
{
    private const float Height = 288;

    /// <summary>The champion's helm and the trophy, each with its size at a scale of 1.</summary>
    private static readonly (string Path, float Size)[] Pictures = [("Images/UI/prize_helm", 64), ("Images/UI/prize_trophy", 320)];

    public ImageDialog(DialogFrame frame)
    {
        var stage = frame.Body.AddChild("Stage", new RectTransform(), new LayoutElement { Height = new LayoutSize(Height) }).Object;
        var picture = stage.AddChild("Picture", RectTransform.At(Alignment.MiddleCenter, 0, 0), new Image { PreservesAspect = true });
        Show(() => Model, model =>
        {
            // ImageId must be 0 or 1; another value throws.
            var (path, size) = Pictures[model.ImageId];
            picture.SetSprite(AssetBundleAssetLoader.Load<Sprite>(path));
            // Size and scale multiply: the helm's 64 at a scale of 4 appears 256 wide, within the
            // stage's 288.
            picture.RectTransform.SizeDelta = new Vector2(size);
            picture.Transform.LocalScale = new Vector3(model.Scale, model.Scale, 1);
        });
        Show(() => Model.Description, frame.AddText(alignment: Alignment.UpperCenter));
        HoldBack(frame.AddCloseButton(Close, look: ButtonLook.Golden).UIButton);
    }
}
