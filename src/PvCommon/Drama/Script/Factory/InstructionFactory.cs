/*
 * Builds the step records of a script from short calls that nest like the script itself. No method
 * here gets a player or a context, so nothing happens on the stage until a DramaPlayer runs the
 * result. Elements and procedures are given by name and looked up only then, so a misspelt name
 * shows up during play. Most methods return the base type, which lets different steps stand side
 * by side in Sequential and Parallel.
 */
using System.Numerics;
using Pelvane.Drama.PrimitiveTypes;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>With <c>using static</c>, lets a scene in code read like a script.</summary>
public static class InstructionFactory
{
    /// <summary>
    /// The base type as result lets DialogBackground use this in a conditional beside another kind
    /// of step.
    /// </summary>
    public static Instruction None() => new InstructionNone();

    /// <summary>
    /// The request is kept in the context, so it ends the whole scene and not just the Sequential
    /// around it.
    /// </summary>
    public static InstructionExit Exit() => new();

    /// <summary>
    /// Null leads to the procedure of the last choice; a name that the drama lacks throws when the
    /// step runs.
    /// </summary>
    public static InstructionLoadProcedure LoadProcedure(string? name = null) => new(name);

    /// <summary>
    /// Timeout.Infinite waits until something else cancels it, such as the winner of a
    /// ParallelMode.Any.
    /// </summary>
    public static Instruction Wait(int duration) => new InstructionWait(duration);

    /// <summary>
    /// Without items, the player's handler gets an empty list, which asks for any tap.
    /// </summary>
    public static Instruction WaitReaction() => new InstructionWaitReaction();

    /// <summary>
    /// With id 5 and items whose own ids are 1 and 2, picking the second calls Select(5, 2) on the
    /// player's state holder. A null id stores nothing.
    /// </summary>
    public static Instruction WaitReaction(int? id, params SelectionItem[] items) => new InstructionWaitReaction(items) { Id = id };

    /// <summary>
    /// The array itself becomes the list of the step, so changing it afterwards changes the script.
    /// </summary>
    public static Instruction Sequential(params Instruction[] actions) => new InstructionSequential(actions);

    /// <summary>
    /// Uses the default mode, All, and so lasts as long as its slowest step.
    /// </summary>
    public static Instruction Parallel(params Instruction[] actions) => new InstructionParallel(actions);

    /// <summary>
    /// Parallel(ParallelMode.Any, Wait(3000), WaitReaction()) goes on at a tap or after three
    /// seconds, whichever comes first, and cancels the other.
    /// </summary>
    public static Instruction Parallel(ParallelMode mode, params Instruction[] actions) => new InstructionParallel(actions) { Mode = mode };

    /// <summary>
    /// A failure of the step is logged and doesn't end the scene. It still gets the token of the
    /// steps around it.
    /// </summary>
    public static Instruction Async(Instruction action) => new InstructionAsync(action);

    public static Instruction BackgroundImage(string? image) => new InstructionBackgroundImage(image);

    public static Instruction BackgroundImageOpacity(double opacity, int duration = 0) => new InstructionBackgroundImageOpacity(opacity, duration);

    public static Instruction BackgroundColor(Color? color, int duration = 0) => new InstructionBackgroundColor(color, duration);

    /// <summary>
    /// Without a name the effect goes to the whole display; the overload with a name needs an
    /// element that exists by then.
    /// </summary>
    public static Instruction Shake(double distance, int duration = 0) => new InstructionDisplayEffect(new Shake(distance, duration));

    public static Instruction Shake(string name, double distance, int duration = 0) => new InstructionEffect(name, new Shake(distance, duration));

    public static Instruction Fade(double opacity, int duration = 0) => new InstructionDisplayEffect(new Fade(opacity, duration));

    public static Instruction Fade(string name, double opacity, int duration = 0) => new InstructionEffect(name, new Fade(opacity, duration));

    /// <summary>
    /// Has to run before any step that requires the element, and after the one that adds its
    /// parent.
    /// </summary>
    public static Instruction ElementAddition(ElementType type, string name, string? parentName = null) =>
        new InstructionElementAddition(type, name, parentName);

    /// <summary>
    /// A name that isn't found directly on the stage is passed over without an exception.
    /// </summary>
    public static Instruction ElementRemoves(string name, string? parentName = null) => new InstructionElementRemoves(name, parentName);

    public static Instruction Position(string name, int x, int y, int duration = 0) => new InstructionPosition(name, x, y, duration);

    public static Instruction Size(string name, int width, int height, int duration = 0) => new InstructionSize(name, width, height, duration);

    /// <summary>
    /// Vector3 holds floats, hence the casts. An angle of 180 about the axis (0, 1, 0) mirrors the
    /// element left to right.
    /// </summary>
    public static Instruction Rotation(string name, double angle, double axisX, double axisY, double axisZ, int duration = 0) =>
        new InstructionRotation(name, angle, new Vector3((float)axisX, (float)axisY, (float)axisZ), duration);

    public static Instruction Scale(string name, double x, double y, int duration = 0) => new InstructionScale(name, x, y, duration);

    /// <summary>
    /// Ends in the same Fade as the overload of Fade with a name, but Executing reports an
    /// InstructionOpacity.
    /// </summary>
    public static Instruction Opacity(string name, double opacity, int duration = 0) => new InstructionOpacity(name, opacity, duration);

    public static Instruction Order(string name, int order) => new InstructionOrder(name, order);

    public static Instruction Visibility(string name, bool isVisible) => new InstructionVisibility(name, isVisible);

    /// <summary>
    /// Fails during play when the player has no IElementStateManager.
    /// </summary>
    public static Instruction State(string name, string stateName, object? stateParamater = null) => new InstructionState(name, stateName, stateParamater);

    public static Instruction ActorImage(string name, string? image, string? mask = null) => new InstructionActorImage(name, image, mask);

    /// <summary>
    /// A null argument turns into a step that does nothing, so it leaves that part of the
    /// background as it is and doesn't clear it. With both given, the image is set first.
    /// </summary>
    public static Instruction DialogBackground(string name, string? image, Color? color = null) => Sequential(
        image is null ? None() : new InstructionDialogBackgroundImage(name, image),
        color is null ? None() : new InstructionDialogBackgroundColor(name, color));

    /// <summary>
    /// The null image keeps the dialog's present picture.
    /// </summary>
    public static Instruction DialogBackground(string name, Color color) => DialogBackground(name, null, color);

    public static Instruction DialogTextColor(string name, Color color) => new InstructionDialogTextColor(name, color);

    public static Instruction DialogFont(string name, int fontSize) => new InstructionDialogFont(name, fontSize);

    public static Instruction DialogMargin(string name, int left, int top, int right, int bottom) =>
        new InstructionDialogMargin(name, left, top, right, bottom);

    public static Instruction DialogTextAlignment(string name, HorizontalAlignment horizontalAlignment, VerticalAlignment verticalAlignment) =>
        new InstructionDialogAlignment(name, horizontalAlignment, verticalAlignment);

    public static Instruction DialogMessage(string name, string message, int textDuration = 0, int effectDuration = 0) =>
        new InstructionDialogMessage(name, message, textDuration, effectDuration);

    public static Instruction PlayBgm(string audio, int? loopCount = null, double? volume = null, int fadeDuration = 0) =>
        new InstructionPlayBgm(audio, loopCount, volume, fadeDuration);

    public static Instruction StopBgm(int fadeDuration = 0) => new InstructionStopBgm(fadeDuration);

    public static Instruction PlaySound(string audio, int? loopCount = null, double? volueme = null, int fadeDuration = 0) =>
        new InstructionPlaySound(audio, loopCount, volueme, fadeDuration);

    public static Instruction PlayVoice(string audio, string? elementName) => new InstructionPlayVoice(audio, elementName);

    /// <summary>
    /// Finds the sound by its track name when the step runs; one that isn't playing is no error.
    /// </summary>
    public static Instruction StopSound(string audio, int fadeDuration = 0) => new InstructionStopSound(audio, fadeDuration);

    public static Instruction StopAllSounds(int fadeDuration = 0) => new InstructionStopAllSounds(fadeDuration);
}
